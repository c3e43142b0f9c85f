#include "engine/reflection/Json.hpp"
#include "gameserver/HttpMessages.hpp"
#include "gameserver/ServerProcess.hpp"

#include <gtest/gtest.h>
#include <httplib.h>

#include <random>
#include <unistd.h>

using engine::Json;
using namespace std::chrono_literals;

namespace {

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
