#include "backend/OnlineGame.hpp"

#include "backend/driving/ServerCommands.hpp"
#include "engine/random/Random.hpp"
#include "engine/tasks/LostErrors.hpp"
#include "engine/tasks/Together.hpp"

#include <fmt/format.h>

using namespace BackEnd;
using namespace engine;
using Foundation::Turn;
using testing::ElementsAre;

namespace {

struct Circle final : IReconnectionCircle {
    std::vector<double> ShownAt;
    bool IsShown = false;
    void Show() override {
        if (!std::exchange(IsShown, true))
            ShownAt.push_back(FrameLoop::Current().Time());
    }
    void Hide() override { IsShown = false; }
};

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
    Task<UpdateWalletDataCallback> Pay(const char* currency, Turn turn) {
        return Requests().UpdateWallet({{currency, 1}}, {"Test"}, {}, turn);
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
        Await(second);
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

TEST_F(Queue, BridgesAShortGapAlsoWhileTapsHurryTheGame) {
    LogIn();
    Loop.SetTimeScale(8);
    Line.IsDown = true;
    const auto payment = Requests().UpdateWallet("money", 1, {"Test"});
    Loop.Run(1);
    Line.IsDown = false;
    Await(payment);
    EXPECT_FALSE(Log.Has("Cant send Request"));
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

TEST_F(Queue, RenewsTheLoginOfYesterdayOnceAndBeforeItIsRefused) {
    LogIn();
    constexpr double night = 10 * 3600;
    Loop.RunFrame(0.1, night);
    Time += std::chrono::hours(10);
    Line.TakeCalls();
    const auto first = Requests().ReadStorageObjects("Game", "First");
    Await(Requests().ReadStorageObjects("Game", "Second"));
    Await(first);
    EXPECT_THAT(Line.TakeCalls(), ElementsAre("POST /v2/account/authenticate/device",
                                              testing::StartsWith("storage_single_read"),
                                              testing::StartsWith("storage_single_read")));
}

TEST_F(Queue, HandsARefusalToItsCallerAndGoesOn) {
    LogIn();
    Line.Refuse("update_wallet", 1, 400);
    const auto refused = Requests().UpdateWallet("money", 1, {"Test"});
    const auto next = Requests().UpdateWallet("money", 2, {"Test"});
    EXPECT_FALSE(Await(refused).IsSucceeded);
    EXPECT_EQ(Await(next).ResultData->updated.at("money"), 2);
    for (const int status : {500, 503}) { // an outage, not a refusal
        Line.Refuse("update_wallet", 5, status);
        EXPECT_TRUE(Await(Requests().UpdateWallet("money", 1, {"Test"})).IsSucceeded) << status;
    }
}

TEST_F(Queue, BlamesStorageOrKeyOnlyWhenTheServerDoes) {
    LogIn();
    auto& reconnection = dynamic_cast<PatientReconnection&>(Project->Get<IReconnectionService>());
    for (const auto& [status, outage] :
         {std::pair(429, Outage::NoAnswer), std::pair(503, Outage::NoAnswer),
          std::pair(507, Outage::NotTaken), std::pair(401, Outage::NotLetIn)}) {
        reconnection.LastOutage = std::nullopt;
        Line.Refuse("update_wallet", 4, status);
        Await(Requests().UpdateWallet("money", 1, {"Test"}));
        EXPECT_EQ(reconnection.LastOutage, outage) << status;
    }
}

TEST_F(Queue, NeverStoresWhatWasSavedAfterARefusedSave) {
    LogIn();
    for (const int status : {200, 400, 503})
        for (const int refusals : {1, 3, 20}) {
            Line.Refuse("storage_single_write", refusals, status);
            const auto reward = Requests().WriteStorageObjects(R"({"Reward":1})", "Game", "Reward");
            const auto claim = Requests().WriteStorageObjects(R"({"Claim":1})", "Game", "Claim");
            while (!claim.IsFinished()) {
                EXPECT_TRUE(!Server.StoredObject("Game", "Claim") || Server.StoredObject("Game", "Reward"));
                Loop.RunFrame();
            }
            Await(reward);
            Await(Requests().DeleteStorageObjects("Game", "Claim"));
            Await(Requests().DeleteStorageObjects("Game", "Reward"));
        }
}

TEST_F(Queue, AsksAgainWhenAnAnswerCantBeRead) {
    LogIn();
    for (const char* garbled :
         {"", "{", "<html>Welcome to our hotel</html>", R"({"payload":"{\"IsSucc"})", "{}"}) {
        Server.SetBalance("money", 0);
        Line.Garble(1, [garbled](const std::string&) { return garbled; });
        EXPECT_EQ(Await(Requests().UpdateWallet("money", 5, {"Test"})).ResultData->updated.at("money"), 5);
        EXPECT_EQ(Server.Balance("money"), 5) << garbled;
        Line.Garble(1, [garbled](const std::string&) { return garbled; });
        Await(Requests().WriteStorageObjects("{}", "Game", "Test"));
    }
}

TEST_F(Queue, PaysAClaimOnceForEver) {
    LogIn();
    const auto claim = [this] {
        return Await(Requests().UpdateWallet({{"money", 5}}, {"Test"}, "kingdom 3"));
    };
    EXPECT_EQ(claim().ResultData->updated.at("money"), 5);
    for (int call = 0; call < 700; ++call)
        Await(Requests().UpdateWallet("money", 1, {"Test"}));
    EXPECT_EQ(claim().ResultData->updated.at("money"), 705);
    EXPECT_EQ(Server.Balance("money"), 705);
    Line.Refuse("update_wallet", 1);
    const auto other = [this] {
        return Await(Requests().UpdateWallet({{"money", -800}}, {"Test"}, "vault"));
    };
    EXPECT_FALSE(other().IsSucceeded);
    EXPECT_FALSE(other().IsSucceeded);
    Server.SetBalance("money", 800); // a refusal was no payment
    EXPECT_TRUE(other().IsSucceeded);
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
    Circle circle;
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

TEST_F(Queue, TurnsTheCircleOnceThePlayerHasWaitedForASecondAltogether) {
    Circle circle;
    Project->BindInstance<IReconnectionCircle>(circle);
    LogIn();
    Line.DelaySeconds = 0.7;
    const auto save = [this](int number) {
        return Requests().WriteStorageObjects("{}", "Game", std::to_string(number));
    };
    for (int number = 0; number < 3; ++number)
        save(number);
    Await(save(3));
    EXPECT_THAT(circle.ShownAt, ElementsAre()) << "nobody has waited for the saves";
    save(4);
    const double tap = Loop.Time();
    Await(Pay("energy", Turn::Next));
    EXPECT_THAT(circle.ShownAt, ElementsAre(testing::DoubleNear(tap + 1, 0.05)));
}

TEST_F(Queue, SendsWhatThePlayerHasAskedForBeforeTheSaves) {
    LogIn();
    const auto save = [this](const char* key) { Requests().WriteStorageObjects("{}", "Game", key); };
    Line.TakeCalls();
    save("first"); // on its way already
    save("second");
    Pay("money", Turn::InOrder); // one of the saves may owe it
    Requests().WriteStorageObjects("{}", "Game", "awaited", Turn::Next);
    Pay("crown", Turn::Next);
    Await(Pay("energy", Turn::Next));
    save("third");
    Await(Requests().ReadStorageObjects("Game", "third"));
    std::vector<std::string> calls;
    for (const std::string& call : Functions())
        for (const char* sign : {"first", "second", "third", "awaited", "money", "crown", "energy"})
            if (call.contains(sign) && !call.starts_with("storage_single_read"))
                calls.push_back(sign);
    EXPECT_THAT(calls, ElementsAre("first", "awaited", "crown", "energy", "second", "money", "third"));
}

TEST_F(Queue, LetsNoSaveWaitForLongerThanHalfAMinute) {
    LogIn();
    Line.DelaySeconds = 2;
    const auto underway = Requests().UpdateWallet("money", 1, {"Test"});
    const auto save = Requests().WriteStorageObjects("{}", "Game", "Test");
    const double start = Loop.Time();
    std::vector<Task<UpdateWalletDataCallback>> payments;
    while (!save.IsFinished() && Loop.Time() - start < 60) {
        payments.push_back(Pay("money", Turn::Next)); // more than the line can carry
        Loop.Run(1);
    }
    EXPECT_THAT(Loop.Time() - start, testing::AllOf(testing::Ge(29), testing::Le(62)));
    Await(payments.front());
}

TEST_F(Queue, SendsOnlyTheNewestOfSavesThatFollowEachOther) {
    LogIn();
    Line.TakeCalls();
    const auto save = [this](const char* key, int level) {
        return Requests().WriteStorageObjects(fmt::format(R"({{"Level":{}}})", level), "Game", key);
    };
    const auto first = save("A", 1), second = save("A", 2), third = save("A", 3);
    const auto other = save("B", 1), last = save("A", 4);
    Await(first);
    EXPECT_FALSE(second.IsFinished());
    Await(second);
    EXPECT_TRUE(third.IsFinished());
    EXPECT_EQ(Server.StoredObject("Game", "A"), R"({"Level":3})");
    EXPECT_FALSE(last.IsFinished()) << "what it tells may rest on the other record";
    Await(last);
    EXPECT_EQ(Functions().size(), 4);
}

// Each reward is promised by one record, then claimed by another one, then paid, then forgotten by the first.
TEST_F(Queue, LeavesNoRewardLostOrOwedTwiceAtAnyMoment) {
    struct Records {
        std::function<Task<>(const char* key, int count)> Save;
        std::function<Task<>(int count)> Pay;
        Task<> Reward(int number) const {
            Save("Promised", number);
            Save("Claimed", number);
            co_await Pay(number);
            Save("Forgotten", number);
        }
    };
    LogIn();
    Random chance{7};
    const Records records{[this](const char* key, int count) {
                              return Requests().WriteStorageObjects(fmt::format(R"({{"Count":{}}})", count),
                                                                    "Game", key);
                          },
                          [this](int count) -> Task<> {
                              return AsTask(Requests().UpdateWallet({{"money", 1}}, {"Test"},
                                                                    "reward " + std::to_string(count)));
                          }};
    const auto stored = [this](const char* key) {
        const auto record = Server.StoredObject("Game", key);
        return record ? std::stoi(record->substr(record->find(':') + 1)) : 0;
    };
    for (int number = 1; number <= 60; ++number) {
        Line.DelaySeconds = chance.Integer(0, 4) * 0.1;
        if (chance.Integer(0, 4) == 0)
            Line.LoseAnswers(chance.Integer(1, 5));
        records.Reward(number);
        Pay("energy", Turn::Next);
        for (int frame = chance.Integer(0, 60); frame >= 0; --frame) {
            Loop.RunFrame();
            ASSERT_LE(stored("Claimed"), stored("Promised"));
            ASSERT_LE(Server.Balance("money"), stored("Claimed"));
            ASSERT_LE(stored("Forgotten"), Server.Balance("money"));
        }
    }
    ASSERT_TRUE(Loop.RunUntil([&] { return stored("Forgotten") == 60; }, 600));
    EXPECT_EQ(Server.Balance("money"), 60);
    EXPECT_EQ(Server.Balance("energy"), 60);
}

TEST_F(Queue, LogsInOnceForAllWhoWantItAtOneTime) {
    int lostErrors = 0;
    const auto counting = LostErrors().Subscribe([&](const auto&) { ++lostErrors; });
    Line.DelaySeconds = 1;
    CancellationSource panel;
    const auto first = Nakama().Initialize(panel.Token());
    Loop.Run(0.2);
    const auto second = Nakama().Initialize({});
    EXPECT_TRUE(Await(first) && Await(second));
    EXPECT_THAT(Line.TakeCalls(), testing::SizeIs(2)) << "a login and the account";
    Line.IsDown = true;
    const auto abandoned = Nakama().Initialize(panel.Token());
    panel.Cancel();
    EXPECT_FALSE(Await(abandoned));
    Loop.Run(30);
    EXPECT_EQ(lostErrors, 0);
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
