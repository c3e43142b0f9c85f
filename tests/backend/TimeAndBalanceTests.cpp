#include "backend/OnlineGame.hpp"

#include "backend/GlobalTimeService.hpp"
#include "backend/balance/GlobalBalanceService.hpp"
#include "foundation/values/CurrentTime.hpp"

using namespace BackEnd;
using namespace engine;
using namespace std::chrono_literals;
using Foundation::CurrentTime;

namespace {

class ServerClock : public OnlineGame {
protected:
    int Days = 0;
    IGlobalTimeService& Clock = Project->Get<IGlobalTimeService>();
    Subscription Heard = Clock.NextDayStarted().Subscribe([this] { ++Days; });

    void Start(DateTime time) {
        LogIn();
        Time = time;
        Await(Clock.Initialize());
    }
};

TEST_F(ServerClock, TicksBySecondsAndAnnouncesEachDayOnce) {
    Start(DateTime(2025, 3, 1, 23, 59, 58));
    Loop.Run(1.5);
    EXPECT_EQ(CurrentTime::Now(), DateTime(2025, 3, 1, 23, 59, 59));
    Loop.Run(1);
    EXPECT_EQ(Days, 0); // midnight itself still belongs to the old day
    Loop.Run(1.5);
    EXPECT_EQ(Days, 1);
    Loop.Run(60);
    EXPECT_EQ(Days, 1);
    EXPECT_EQ(Clock.NextDayCounter().Time.Value(), DateTime(2025, 3, 3) - CurrentTime::Now());
}

TEST_F(ServerClock, IsRightThoughOtherAnswersTakeLonger) {
    LogIn();
    const Subscription line = Line.Worked.Subscribe([this](const GameServers::HttpRequest& request) {
        Line.DelaySeconds = request.Path.contains("get_current_time") ? 0 : 20;
    });
    const Task<> start = Clock.Initialize();
    const auto save = Requests().ReadStorageObjects("Game", "Boosters");
    Await(start);
    EXPECT_GE(CurrentTime::Now(), Time + 9s);
}

TEST_F(ServerClock, MakesUpForTheMachinesSleep) {
    Start(DateTime(2025, 3, 1, 12));
    Loop.RunFrame(0.1, 2 * 86400); // two days pass between two frames
    Loop.Run(1);
    EXPECT_EQ(CurrentTime::Now(), DateTime(2025, 3, 3, 12, 0, 1));
    EXPECT_EQ(Days, 1);
}

TEST_F(ServerClock, AsksAgainWhenTheMachineHasSleptOverTheAnswer) {
    LogIn();
    Line.DelaySeconds = 2;
    const Task<> start = Clock.Initialize();
    Loop.Run(1.5); // the answer is on its way
    Time += 48h;
    Loop.RunFrame(0.1, 2 * 86400);
    Await(start);
    EXPECT_GE(CurrentTime::Now(), Time);
}

TEST_F(ServerClock, BeginsTheNextDayWhateverAListenerDoes) {
    const Subscription clumsy =
        Clock.NextDayStarted().Subscribe([] { throw std::runtime_error("a bad morning"); });
    Start(DateTime(2025, 3, 1, 12));
    for (int day = 1; day <= 3; ++day) {
        Loop.RunFrame(0.1, 86400);
        Loop.Run(1);
        EXPECT_EQ(Days, day);
    }
}

TEST_F(ServerClock, IsTheDevicesForTesters) {
    LogIn();
    Line.TakeCalls();
    Sdk().SetRemoteValue("debug_enabled", 1);
    Await(Clock.Initialize());
    EXPECT_GT(CurrentTime::Now(), DateTime(2025, 1, 1));
    EXPECT_TRUE(Line.TakeCalls().empty());
}

class BalanceService : public OnlineGame {
protected:
    BalanceService() {
        WriteFile(Folder / "tables/Balance.Game.csv", "StartMoney,Shop\n5,true\n");
        WriteFile(Folder / "tables/Balance.Rich.csv", "StartMoney\n\"1 000\"\n");
        WriteFile(Folder / "tables/Main.KingdomsQueue.csv", "Number\n1\n");
        WriteFile(Folder / "tables/Versions.Versions2.csv",
                  "VersionNumber,Balance.Game\n3,Balance.Rich\n11,\n7,\n");
        Config<Balance::GameConfig>::Replace({.BalanceVersion = 11});
        InstallBalance(*Project);
    }
    ~BalanceService() override { ConfigFile::Clear(); }

    GlobalBalanceService& Service() { return Project->Get<GlobalBalanceService>(); }
    std::int64_t StartMoney() {
        return Project->Get<Balance::IGameConfigProvider>().GameConfigData().StartMoney;
    }
};

TEST_F(BalanceService, TakesThePublishersVersionOrATestersOwn) {
    struct Case {
        bool IsTester;
        int Saved;
        int Expected;
    };
    LogIn();
    Sdk().SetRemoteValue("version", 3);
    for (const Case& each : {Case{false, 5, 3}, Case{false, -1, 3}, Case{true, -1, 11}, Case{true, 7, 7}}) {
        Sdk().SetRemoteValue("debug_enabled", each.IsTester);
        SaveSystem::PlayerGlobalSaveData data;
        data.BalanceVersion = each.Saved;
        Service().ReadSave(&data);
        Await(Service().Initialize({}));
        EXPECT_EQ(StartMoney(), each.Expected == 3 ? 1000 : 5);
        Service().WriteSave(data);
        EXPECT_EQ(data.BalanceVersion, each.Expected);
    }
    EXPECT_TRUE(Log.Errors.empty());
}

TEST_F(BalanceService, WaitsForASaveThatComesAfterTheTables) {
    LogIn();
    Sdk().SetRemoteValue("version", 3);
    CompletionSource<> saves;
    const Task<> start = Service().Initialize(saves.Wait());
    Loop.Run(5);
    SaveSystem::PlayerGlobalSaveData data;
    data.BalanceVersion = 5;
    Service().ReadSave(&data);
    saves.Complete();
    Await(start);
    EXPECT_EQ(Service().BalanceVersion(), 3);
}

TEST_F(BalanceService, StartsTheGameWithAVersionThatNobodyKnows) {
    LogIn();
    Sdk().SetRemoteValue("version", 99);
    Await(Service().Initialize({}));
    EXPECT_EQ(StartMoney(), 5);
    EXPECT_TRUE(Log.Has("no row for version 99"));
}

TEST_F(BalanceService, StartsWithTheGamesOwnTableWhereTheServerHasNone) {
    std::filesystem::remove(Folder / "tables/Balance.Game.csv");
    LogIn();
    Await(Service().Initialize({}));
    EXPECT_GT(StartMoney(), 5);
    EXPECT_TRUE(Log.Has("Balance.Game is missing, the game's own one stands in"));
}

}
