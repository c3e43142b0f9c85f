#include "engine/reflection/Json.hpp"
#include "gameserver/HttpMessages.hpp"

#include <gtest/gtest.h>
#include <httplib.h>

#include <csignal>
#include <fstream>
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
    // The most that it has ever used, in megabytes.
    int Memory() const {
        std::ifstream status("/proc/" + std::to_string(_id) + "/status");
        for (std::string word; status >> word;)
            if (int kilobytes = 0; word == "VmHWM:" && status >> kilobytes)
                return kilobytes / 1024;
        return 0;
    }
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

// A player who earns a coin, saves, earns the next one and so on. A call that stayed without an answer is
// sent again as it was, as the game does.
class Player {
public:
    // Sends so many calls, fewer when the server dies.
    void Play(int port, int calls) {
        httplib::Client client("127.0.0.1", port);
        while (calls-- > 0 && SendNext(client))
            ++Answered;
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

    int Answered = 0;
    int Earned() const { return (Answered + 1) / 2; }
    int Saved() const { return Answered / 2; }

private:
    bool SendNext(httplib::Client& client) {
        const bool isEarning = Answered % 2 == 0;
        const Json payload =
            isEarning ? Json{{"changeset", {{"money", 1}}}}
                      : Json{{"collection", "Game"}, {"key", "Test"}, {"value", {{"Coins", Earned()}}}};
        const auto reply = client.Post(isEarning ? "/v2/rpc/update_wallet" : "/v2/rpc/storage_single_write",
                                       {{"Authorization", _token}, {"X-Call-Id", std::to_string(Answered)}},
                                       Json(payload.dump()).dump(), "application/json");
        if (reply)
            EXPECT_EQ(reply->status, 200) << reply->body;
        return bool(reply);
    }

    std::string _token;
};

TEST(FloodedServer, RefusesAHugeBodyInPiecesWithoutKeepingIt) {
    const std::filesystem::path folder = testing::TempDir() + "cardkeep-flood-" + std::to_string(getpid());
    const ServerProcess server(folder);
    const int before = server.Memory();
    constexpr int megabytes = 100;
    const std::string piece(1024 * 1024, 'x');
    for (const char* path : {"/v2/rpc/update_wallet", "/%0A"}) {
        httplib::Client client("127.0.0.1", server.Port());
        const auto reply = client.Post(
            path, {},
            [&piece, sent = 0](std::size_t, httplib::DataSink& sink) mutable {
                if (++sent > megabytes)
                    sink.done();
                else
                    sink.write(piece.data(), piece.size());
                return true;
            },
            "application/json");
        ASSERT_TRUE(reply);
        EXPECT_EQ(reply->status, 413);
    }
    ASSERT_GT(before, 0);
    EXPECT_LT(server.Memory() - before, megabytes / 2);
    std::filesystem::remove_all(folder);
}

TEST(KilledServer, KeepsEveryAnsweredWriteAndPaysNothingTwice) {
    const std::filesystem::path folder = testing::TempDir() + "cardkeep-kills-" + std::to_string(getpid());
    std::mt19937 random(7);
    Player player;
    for (int kill = 0; kill < 100; ++kill) {
        ServerProcess server(folder);
        if (kill == 0)
            player.LogIn(server.Port());
        // The call without an answer may have been done or not.
        const bool isEarning = player.Answered % 2 == 0;
        const std::int64_t earned = player.Balance(server.Port()) - player.Earned();
        const std::int64_t saved = player.SavedCoins(server.Port()) - player.Saved();
        ASSERT_TRUE(earned == 0 || (earned == 1 && isEarning)) << earned << " after " << player.Answered;
        ASSERT_TRUE(saved == 0 || (saved == 1 && !isEarning)) << saved << " after " << player.Answered;
        player.Play(server.Port(), int(random() % 5));
        std::thread killer([&, wait = random() % 5'000] {
            std::this_thread::sleep_for(std::chrono::microseconds(wait));
            server.Kill();
        });
        player.Play(server.Port(), 1'000'000);
        killer.join();
    }
    const ServerProcess server(folder);
    player.Play(server.Port(), 2); // what was left without an answer comes to its end
    EXPECT_EQ(player.Balance(server.Port()), player.Earned());
    EXPECT_EQ(player.SavedCoins(server.Port()), player.Saved());
    std::filesystem::remove_all(folder);
}

}
