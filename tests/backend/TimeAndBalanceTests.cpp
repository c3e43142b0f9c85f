#include "backend/OnlineGame.hpp"

#include "backend/GlobalTimeService.hpp"
#include "backend/balance/GameConfigProvider.hpp"
#include "backend/balance/GlobalBalanceService.hpp"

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

TEST_F(ServerClock, MakesUpForTheMachinesSleep) {
    Start(DateTime(2025, 3, 1, 12));
    Loop.RunFrame(0.1, 2 * 86400); // two days pass between two frames
    Loop.Run(1);
    EXPECT_EQ(CurrentTime::Now(), DateTime(2025, 3, 3, 12, 0, 1));
    EXPECT_EQ(Days, 1);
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
    // Knows one table, whose start money tells the version.
    struct Parser final : IBalanceParser {
        explicit Parser(int version) : Game({{.StartMoney = version}}) {}
        void Initialize(const std::string& json) override { IsEmpty = !json.contains("Balance.Game"); }
        Foundation::GoogleSheetsDataContainer* Get(const std::string& key) override {
            return key == "Balance.Game" && !IsEmpty ? &Game : nullptr;
        }
        bool IsEmpty = true;
        GameConfigContainer Game;
    };

    BalanceService() {
        engine::WriteFile(Folder / "tables/Balance.Game.csv", "StartMoney,Shop\n5,true\n");
        Config<GameConfig>::Replace("backend/GameConfig", {.BalanceVersion = 11});
        Project->Bind<GameConfigProvider, IGameConfigProvider>();
        Project->Bind<GlobalBalanceService, IGlobalBalanceService>(
            BalanceParserFactory([](int version) { return std::make_unique<Parser>(version); }));
    }
    ~BalanceService() override { ConfigFile::Clear(); }

    GlobalBalanceService& Balance() { return Project->Get<GlobalBalanceService>(); }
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
        Balance().ReadSave(&data);
        Await(Balance().Initialize());
        EXPECT_EQ(Project->Get<IGameConfigProvider>().GameConfigData().StartMoney, each.Expected);
        Balance().WriteSave(data);
        EXPECT_EQ(data.BalanceVersion, each.Expected);
    }
}

TEST_F(BalanceService, StopsTheStartWithoutTheGamesOwnTable) {
    std::filesystem::remove_all(Folder / "tables");
    LogIn();
    EXPECT_THROW(Await(Balance().Initialize()), std::runtime_error);
}

TEST(GameConfigData, IsReadFromItsColumns) {
    const auto row = Foundation::ReadRow<GameConfigData>([](std::string_view column) -> std::string_view {
        return column == "Shop" ? "TRUE" : column == "StartMoney" ? "1 000" : "-";
    });
    EXPECT_TRUE(row.ShopEnable);
    EXPECT_EQ(row.StartMoney, 1000);
    EXPECT_EQ(row.StartEnergy, 0);
}

}
