#include "blackjack/TableGame.hpp"
#include "engine/reflection/Json.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "features/eventbar/IEventPointsBar.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "support/BuiltFromText.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace engine;
using testing::ElementsAre;
using Tools::IGameSimulator;

class Simulator : public TableGame {
protected:
    void StartFor(Tools::GameSimulatorConfig config) {
        Config<Tools::GameSimulatorConfig>::Replace(std::move(config));
        Start();
        Get<Publisher::LocalPublisherSdk>().SetRemoteValue("debug_enabled", 1);
    }
    std::vector<Json> Logs() {
        std::vector<Json> logs;
        if (std::filesystem::exists(DataFolder() / "FileData"))
            for (const auto& file : std::filesystem::directory_iterator(DataFolder() / "FileData"))
                logs.push_back(ParseJson(ReadFile(file.path()).value()));
        return logs;
    }

    // As the event of the mode does it.
    void AddModeButton(const std::string& mode) {
        SceneObject& panel =
            Get<Ui::IPanelService>().GetPanel(Global::PanelName::BlackjackGamePanel)->Holder();
        BuiltFromText(R"({ "Rect": {}, "Components": { "Button": {},
            "OpenGameModeMonoComponent": { "Button": ".", "ContentType": ")" +
                          mode + R"(" } } })",
                      panel, panel.GetScope());
    }
};

TEST_F(Simulator, WritesALogForEachRun) {
    StartFor({.StartEnergy = 5, .StartMoney = 70, .SimulationsCount = 2});
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_FALSE(Get<IGameSimulator>().IsSimulation());
    const auto logs = Logs();
    ASSERT_EQ(logs.size(), 2u);
    std::vector<std::string> records;
    for (int record = 0; record < 4; ++record)
        records.push_back(logs[0][record]["Description"]);
    EXPECT_THAT(records,
                ElementsAre("Initial Config", "Current State", "Simulation Summary", "Score Reward"));
    std::vector<std::string> fields;
    for (const auto& [field, value] : logs[0][3].items())
        fields.push_back(field);
    EXPECT_THAT(fields, ElementsAre("Score", "Reward", "Description", "Bet"));
    EXPECT_EQ(logs[0][1]["Energy"], 0);
}

TEST_F(Simulator, PlaysTheFirstHandsOfANewPlayerRunAfterRun) {
    SkipTutorials(false);
    Config<Tools::GameSimulatorConfig>::Replace({.StartEnergy = 12, .SimulationsCount = 3});
    StartGame();
    Loop().Run(5);
    Get<Publisher::LocalPublisherSdk>().SetRemoteValue("debug_enabled", 1);
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_EQ(Logs().size(), 3u);
}

TEST_F(Simulator, KeepsTheLogOfARunThatIsStopped) {
    StartFor({.StartEnergy = 1'000'000, .SimulationsCount = 3});
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    Loop().Run(1);
    Get<IGameSimulator>().ForceEndSimulation();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    ASSERT_EQ(Logs().size(), 1u);
    EXPECT_GT(Logs()[0].size(), 3u);
}

struct EventPoints : Features::EventBar::IEventBarService {
    MOCK_METHOD(int, EventProgressCounter, (), (const, override));
    MOCK_METHOD(int, EventProgressRewardIndex, (), (const, override));
    MOCK_METHOD(float, UIUpdateDuration, (), (const, override));
    MOCK_METHOD(void, SetUIUpdateDuration, (float), (override));
    MOCK_METHOD(float, MultiplierPoints, (), (const, override));
    MOCK_METHOD(void, SetMultiplierPoints, (float), (override));
    MOCK_METHOD(Task<>, AddHeartPoints, (int), (override));
    MOCK_METHOD(Task<>, ResetHearthPoints, (), (override));
    MOCK_METHOD(Task<>, SetRewardIndex, (int), (override));
    MOCK_METHOD(Task<>, SetHearthPoints, (int), (override));
    MOCK_METHOD(int, ResolveHearthPointsCountToAdd, (int), (const, override));
    MOCK_METHOD(Task<>, Initialize, (Features::GlobalEvents::EventCalendarData, float), (override));
    MOCK_METHOD(Task<>, Save, (), (override));
};

struct EventRewards : Features::EventBar::IEventBarRewardsService {
    MOCK_METHOD(bool, CanGetReward, (), (const, override));
    MOCK_METHOD(bool, CanGetNextReward, (), (const, override));
    MOCK_METHOD(Task<>, IncrementIndex, (), (override));
    MOCK_METHOD(Task<>, ResetIndex, (), (override));
    MOCK_METHOD(Task<>, Initialize, (float), (override));
    MOCK_METHOD(const Features::EventBar::EventBarReward&, FinalReward, (), (const, override));
    MOCK_METHOD(const Features::EventBar::EventBarReward&, CurrentReward, (), (const, override));
};

struct EventBarView final : Component, Features::EventBar::IEventPointsBar {
    void Initialize() override { ++TimesDrawn; }
    int TimesDrawn = 0;
};

TEST_F(Simulator, BringsTheEventBarToItsStart) {
    StartFor({.StartEnergy = 1, .StartEventProgressPoints = 70});
    const auto& bar = Get<Ui::IPanelService>()
                          .GetPanel(Global::PanelName::BlackjackGamePanel)
                          ->Holder()
                          .AddComponent<EventBarView>();
    testing::NiceMock<EventPoints> points;
    testing::NiceMock<EventRewards> rewards;
    auto& simulator = Get<IGameSimulator>();
    simulator.SetupEventService(points, rewards);
    EXPECT_EQ(bar.TimesDrawn, 0);

    EXPECT_CALL(rewards, ResetIndex);
    EXPECT_CALL(points, SetHearthPoints(70));
    EXPECT_CALL(rewards, CanGetReward).WillOnce(testing::Return(true)).WillOnce(testing::Return(false));
    EXPECT_CALL(rewards, IncrementIndex).Times(1);
    const Task<> simulation = simulator.Simulate();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_EQ(bar.TimesDrawn, 1);
    simulator.RemoveEventService();
}

TEST_F(Simulator, StartsOnlyForTesters) {
    Start();
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    EXPECT_TRUE(simulation.HasFailed());
    EXPECT_EQ(Stored("energy"), 100);
}

TEST_F(Simulator, LetsGoOfTheGameWhenItFails) {
    StartFor({.StartEnergy = 1000});
    Line.Refuse("update_wallet", 1);
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_TRUE(simulation.HasFailed());
    EXPECT_FALSE(Get<IGameSimulator>().IsSimulation());
}

TEST_F(Simulator, StopsWhileItPrepares) {
    StartFor({.StartEnergy = 1000, .SimulationsCount = 3});
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    Get<IGameSimulator>().ForceEndSimulation();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_EQ(Logs().size(), 0u);
}

// The slot machine's event isn't on, so nothing is spent there.
TEST_F(Simulator, VisitsAModeOnceWhenNothingChangesThere) {
    StartFor({.StartEnergy = 20, .MiniSlotStrategyType = Tools::MiniSlotStrategyType::PlayWhenPointsExist});
    Get<Rewards::Wallet>().FoldCurrency.Add(5, {"Test"});
    const auto addButtons = [this](Global::PanelName name) {
        if (name == Global::PanelName::BlackjackGamePanel)
            for (const char* mode : {"Plinko", "MiniSlot"})
                AddModeButton(mode);
    };
    addButtons(Global::PanelName::BlackjackGamePanel);
    const Subscription openings = Get<Ui::IPanelService>().PanelOpened().Subscribe(addButtons);
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    std::vector<Boot::GlobalState> modes{Boot::GlobalState::LoadBlackJackState};
    ASSERT_TRUE(Loop().RunUntil([&] {
        if (const auto mode = Get<Boot::IGameStateMachine>().CurrentState(); mode != modes.back())
            modes.push_back(*mode);
        return simulation.IsFinished();
    }));
    EXPECT_EQ(std::ranges::count(modes, Boot::GlobalState::LoadMiniSlotState), 1);
    EXPECT_EQ(std::ranges::count(modes, Boot::GlobalState::LoadPlinkoState), 0);
    EXPECT_EQ(Stored("energy"), 0);
}
