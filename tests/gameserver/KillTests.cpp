#include "engine/reflection/Json.hpp"
#include "gameserver/HttpMessages.hpp"

#include <gtest/gtest.h>
#include <httplib.h>

#include <csignal>
#include <random>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

using engine::Json;
using namespace std::chrono_literals;

namespace {

// The real server, as a process of its own.
class ServerProcess {
public:
    explicit ServerProcess(const std::filesystem::path& folder) {
        int output[2];
        if (pipe(output) != 0)
            throw std::runtime_error("no pipe");
        posix_spawn_file_actions_t actions;
        posix_spawn_file_actions_init(&actions);
        posix_spawn_file_actions_adddup2(&actions, output[1], STDOUT_FILENO);
        posix_spawn_file_actions_addclose(&actions, output[0]);
        std::string words[] = {GAMESERVER, "--port", "0", "--data", folder.string()};
        char* arguments[] = {words[0].data(), words[1].data(), words[2].data(),
                             words[3].data(), words[4].data(), nullptr};
        const int result = posix_spawn(&_id, GAMESERVER, &actions, nullptr, arguments, environ);
        posix_spawn_file_actions_destroy(&actions);
        close(output[1]);
        char line[100] = {};
        const bool hasSpoken = result == 0 && read(output[0], line, sizeof line - 1) > 0;
        close(output[0]);
        if (!hasSpoken)
            throw std::runtime_error("The server does not start");
        _port = std::atoi(std::string(line).substr(std::string(line).rfind(' ')).c_str());
    }
    ServerProcess(const ServerProcess&) = delete;
    ServerProcess& operator=(const ServerProcess&) = delete;
    ~ServerProcess() { Kill(); }

    int Port() const { return _port; }
    void Kill() {
        if (_id <= 0)
            return;
        kill(_id, SIGKILL);
        waitpid(_id, nullptr, 0);
        _id = 0;
    }

private:
    pid_t _id = 0;
    int _port = 0;
};

// A player who earns a coin and saves, call after call. A call that stays without an answer is sent again to
// the next server, as the game does.
class Player {
public:
    // Goes on until the server is gone, or for so many rounds.
    void Play(int port, int rounds) {
        httplib::Client client("127.0.0.1", port);
        while (rounds-- > 0 && Call(client, "update_wallet", R"({"changeset": {"money": 1}})", Earned) &&
               Call(client, "storage_single_write",
                    Json{{"collection", "Game"}, {"key", "Test"}, {"value", {{"Coins", Earned}}}}.dump(),
                    Saved))
            ;
    }
    void LogIn(int port) {
        httplib::Client client("127.0.0.1", port);
        const auto reply = client.Post("/v2/account/authenticate/device",
                                       {{"Authorization", GameServers::BasicAuthorization("")}},
                                       R"({"id": "the-players-device"})", "application/json");
        ASSERT_TRUE(reply && reply->status == 200);
        _token = "Bearer " + Json::parse(reply->body)["token"].get<std::string>();
    }
    std::int64_t Balance(int port) {
        httplib::Client client("127.0.0.1", port);
        const auto reply = client.Get("/v2/account", {{"Authorization", _token}});
        const Json wallet = Json::parse(Json::parse(reply->body)["wallet"].get<std::string>());
        return wallet.value("money", 0);
    }
    std::int64_t SavedCoins(int port) {
        httplib::Client client("127.0.0.1", port);
        const auto reply =
            client.Post("/v2/rpc/storage_single_read", {{"Authorization", _token}},
                        Json(R"({"collection": "Game", "key": "Test"})").dump(), "application/json");
        const Json answer = Json::parse(Json::parse(reply->body)["payload"].get<std::string>());
        return answer.contains("resultData") ? answer["resultData"]["Coins"].get<std::int64_t>() : 0;
    }

    // Answered calls.
    std::int64_t Earned = 0, Saved = 0;

private:
    bool Call(httplib::Client& client, const std::string& name, const std::string& payload,
              std::int64_t& answered) {
        const httplib::Headers headers{{"Authorization", _token},
                                       {"X-Call-Id", name + std::to_string(answered)}};
        const auto reply = client.Post("/v2/rpc/" + name, headers, Json(payload).dump(), "application/json");
        if (!reply)
            return false;
        EXPECT_EQ(reply->status, 200) << reply->body;
        ++answered;
        return true;
    }

    std::string _token;
};

TEST(KilledServer, KeepsEveryAnsweredWriteAndPaysNothingTwice) {
    const std::filesystem::path folder = testing::TempDir() + "cardkeep-kills-" + std::to_string(getpid());
    std::mt19937 random(7);
    Player player;
    for (int kill = 0; kill < 100; ++kill) {
        ServerProcess server(folder);
        if (kill == 0)
            player.LogIn(server.Port());
        // One more may have been written whose answer was lost.
        const std::int64_t balance = player.Balance(server.Port()), saved = player.SavedCoins(server.Port());
        ASSERT_TRUE(balance == player.Earned || balance == player.Earned + 1)
            << balance << " " << player.Earned;
        ASSERT_GE(saved, player.Saved);
        std::thread killer([&, wait = random() % 20'000] {
            std::this_thread::sleep_for(std::chrono::microseconds(wait));
            server.Kill();
        });
        player.Play(server.Port(), 1'000'000);
        killer.join();
    }
    const ServerProcess server(folder);
    player.Play(server.Port(), 1); // what was left without an answer comes to its end
    EXPECT_EQ(player.Balance(server.Port()), player.Earned);
    EXPECT_EQ(player.SavedCoins(server.Port()), player.Earned);
    EXPECT_GT(player.Saved, 100);
    std::filesystem::remove_all(folder);
}

}
