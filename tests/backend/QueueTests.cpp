#include "backend/OnlineGame.hpp"

#include "backend/driving/ServerCommands.hpp"

using namespace BackEnd;
using namespace engine;
using testing::ElementsAre;

namespace {

class Queue : public OnlineGame {
protected:
    // The calls that reached the server, each once, whatever else was sent between them.
    std::vector<std::string> Functions() {
        std::vector<std::string> functions;
        for (const std::string& call : Line.TakeCalls())
            if (!call.starts_with("GET") && !call.starts_with("POST"))
                if (functions.empty() || functions.back() != call)
                    functions.push_back(call);
        return functions;
    }
};

TEST_F(Queue, SendsEachCallExactlyOnceAndInOrderWheneverTheLineTears) {
    Line.DelaySeconds = 0.2;
    for (int moment = 0; moment <= 14; ++moment) {
        LogIn();
        Server.SetBalance("money", 0);
        Line.TakeCalls();
        const auto first = Requests().UpdateWallet("money", 10, {"Test"});
        const auto second = Requests().WriteStorageObjects(R"({"Level": 1})", "Game", "Test");
        const auto third = Requests().UpdateWallet("money", -4, {"Test"});
        Loop.Run(moment * 0.05);
        Line.IsDown = true;
        Loop.Run(4);
        Line.IsDown = false;
        EXPECT_EQ(Await(first).ResultData->updated.at("money"), 10) << moment;
        EXPECT_TRUE(Await(second)) << moment;
        EXPECT_EQ(Await(third).ResultData->updated.at("money"), 6) << moment;
        EXPECT_EQ(Server.Balance("money"), 6) << moment;
        EXPECT_THAT(
            Functions(),
            ElementsAre(R"(update_wallet {"changeset":{"money":10},"metadata":{"Test":null}})",
                        R"(storage_single_write {"collection":"Game","key":"Test","value":{"Level":1}})",
                        R"(update_wallet {"changeset":{"money":-4},"metadata":{"Test":null}})"))
            << moment;
    }
}

TEST_F(Queue, TakesAPaymentOnceWhenOnlyItsAnswersGetLost) {
    LogIn();
    Line.LoseAnswers(5);
    EXPECT_EQ(Await(Requests().UpdateWallet("money", 10, {"Test"})).ResultData->updated.at("money"), 10);
    EXPECT_EQ(Server.Balance("money"), 10);
}

TEST_F(Queue, RenewsAnExpiredLoginWithoutTellingThePlayer) {
    LogIn();
    Await(Requests().DeleteAccount()); // and with it all its logins
    EXPECT_TRUE(Await(Requests().UpdateWallet("money", 3, {"Test"})).IsSucceeded);
    EXPECT_FALSE(Log.Has("Cant send Request"));
}

TEST_F(Queue, RenewsAnExpiredLoginForEveryCaller) {
    LogIn();
    const NakamaProfile& profile = Nakama().Profile();
    const std::vector<std::function<Task<>()>> calls{
        [&]() -> Task<> { co_await Requests().UpdateWallet("money", 3, {"Test"}); },
        [&]() -> Task<> { co_await profile.Client->GetAccount(profile.Session); },
        [&] { return Requests().ChangeNickName("Ada"); },
        [&] { return Requests().DeleteStorageObjects("Game", "Test"); },
    };
    for (const auto& call : calls) {
        Time += std::chrono::hours(25);
        EXPECT_NO_THROW(Await(call()));
        Await(call());
    }
    EXPECT_EQ(Server.Balance("money"), 6);
    EXPECT_FALSE(Log.Has("Cant send Request"));
}

TEST_F(Queue, HandsARefusalToItsCallerAndGoesOn) {
    LogIn();
    Line.Refuse("storage_single_write", 1, 400);
    Line.Refuse("update_wallet", 1, 400);
    const auto save = Requests().WriteStorageObjects("{}", "Game", "Test");
    const auto refused = Requests().UpdateWallet("money", 1, {"Test"});
    const auto next = Requests().UpdateWallet("money", 2, {"Test"});
    EXPECT_THROW(Await(save), ServerError);
    EXPECT_FALSE(Await(refused).IsSucceeded);
    EXPECT_EQ(Await(next).ResultData->updated.at("money"), 2);
    Line.Refuse("update_wallet", 5, 503); // an outage, not a refusal
    EXPECT_TRUE(Await(Requests().UpdateWallet("money", 1, {"Test"})).IsSucceeded);
}

TEST_F(Queue, ReadsTogetherWhatIsAskedForAtOnce) {
    LogIn();
    Line.DelaySeconds = 1;
    const double start = Loop.Time();
    std::vector<Task<std::optional<std::string>>> reads;
    for (int index = 0; index < 10; ++index)
        reads.push_back(Requests().ReadStorageObjects("Game", "Test" + std::to_string(index)));
    const auto write = Requests().WriteStorageObjects(R"({"Level":1})", "Game", "Test0");
    const auto later = Requests().ReadStorageObjects("Game", "Test0");
    for (const auto& read : reads)
        EXPECT_EQ(Await(read), std::nullopt);
    EXPECT_LT(Loop.Time() - start, 1.5);
    EXPECT_EQ(Await(later), R"({"Level":1})");
}

TEST_F(Queue, WaitsForTheFirstLogin) {
    const auto call = Requests().UpdateWallet("money", 1, {"Test"});
    EXPECT_TRUE(Await(call).IsSucceeded);
}

TEST_F(Queue, ShowsTheCircleForSlowCallsOnly) {
    struct Circle final : IReconnectionCircle {
        std::vector<double> ShownAt;
        bool IsShown = false;
        void Show() override {
            ShownAt.push_back(FrameLoop::Current().Time());
            IsShown = true;
        }
        void Hide() override { IsShown = false; }
    } circle;
    Project->BindInstance<IReconnectionCircle>(circle);
    LogIn();
    Line.DelaySeconds = 0.8;
    Await(Requests().GetGlobalTime());
    EXPECT_THAT(circle.ShownAt, ElementsAre());
    Line.DelaySeconds = 3;
    const double start = Loop.Time();
    const auto slow = Requests().GetGlobalTime();
    Loop.Run(2);
    EXPECT_TRUE(circle.IsShown);
    EXPECT_THAT(circle.ShownAt, ElementsAre(testing::DoubleNear(start + 1, 0.05)));
    Await(slow);
    EXPECT_FALSE(circle.IsShown);
}

TEST_F(Queue, SendsWhatWaitsWhenTheGameCloses) {
    LogIn();
    auto& queue = Project->Get<NakamaPoolRequests>();
    const auto first = Requests().UpdateWallet("money", 1, {"Test"});
    const auto second = Requests().UpdateWallet("money", 2, {"Test"});
    EXPECT_FALSE(queue.IsEmpty());
    Project.Close();
    Loop.Run(1);
    EXPECT_TRUE(second.IsFinished());
    EXPECT_EQ(Server.Balance("money"), 3);
}

TEST_F(Queue, LetsGoOfWhoeverWaitsWhenTheGameClosesDuringAnOutage) {
    LogIn();
    Line.IsDown = true;
    const auto first = Requests().UpdateWallet("money", 1, {"Test"});
    const auto second = Requests().UpdateWallet("money", 2, {"Test"});
    Loop.Run(0.1);
    Project.Close();
    Loop.Run(5);
    EXPECT_TRUE(first.IsCancelled());
    EXPECT_TRUE(second.IsCancelled());
}

TEST_F(Queue, IsTroubledByTheDriversCommands) {
    struct NoScreen final : Driving::IDrivenGame {
        World& GetWorld() override { throw std::logic_error("no world"); }
        Input& GetInput() override { throw std::logic_error("no input"); }
        Camera& GetCamera() override { throw std::logic_error("no camera"); }
        void SaveScreenshot(const std::filesystem::path&) override {}
        void Restart(bool) override {}
    } game;
    Driving::Driver driver(game);
    AddServerCommands(driver, Line);
    LogIn();
    EXPECT_EQ(driver.Run("server get Game Test"), "none\nok");
    EXPECT_EQ(driver.Run("server set Game Test {\"Level\": 2}"), "ok");
    EXPECT_EQ(driver.Run("server get Game Test"), "{\"Level\":2}\nok");
    EXPECT_EQ(driver.Run("server wallet money 70"), "70\nok");
    driver.Do("server calls");
    driver.Do("server refuse update_wallet 1");
    EXPECT_FALSE(Await(Requests().UpdateWallet("money", 1, {"Test"})).IsSucceeded);
    EXPECT_TRUE(Await(Requests().UpdateWallet("money", 1, {"Test"})).IsSucceeded);
    driver.Do("server down");
    const auto waiting = Requests().GetGlobalTime();
    Loop.Run(5);
    EXPECT_FALSE(waiting.IsFinished());
    driver.Do("server up");
    Await(waiting);
    EXPECT_THAT(driver.Run("server calls"), testing::StartsWith("update_wallet {"));
    for (const char* wrong : {"server", "server get Game", "server explode", "server delay soon"})
        EXPECT_THAT(driver.Run(wrong), testing::StartsWith("error: ")) << wrong;
}

}
