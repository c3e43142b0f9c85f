#include "blackjack/TableGame.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/ui/Button.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace engine;
using testing::ElementsAre;
using Tools::IGameSimulator;

class Simulator : public TableGame {
protected:
    void StartFor(Tools::GameSimulatorConfig config) {
        Config<Tools::GameSimulatorConfig>::Replace("tools/GameSimulator", std::move(config));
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

    Subscriptions _clicks;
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
    EXPECT_EQ(logs[0][1]["Energy"], 0);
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

// The slot machine isn't open yet, so nothing is spent there.
TEST_F(Simulator, VisitsAModeOnceWhenNothingChangesThere) {
    StartFor({.StartEnergy = 20, .MiniSlotStrategyType = Tools::MiniSlotStrategyType::PlayWhenPointsExist});
    Get<Rewards::Wallet>().FoldCurrency.Add(5, {"Test"});
    int visits = 0;
    auto& panels = Get<Ui::IPanelService>();
    const auto addButton = [&](Global::PanelName name) {
        if (name != Global::PanelName::BlackjackGamePanel)
            return;
        SceneObject& panel = panels.GetPanel(name)->Holder();
        SceneObject& button = Game->GetWorld().CreateRect("SlotButton", panel, &panel.GetScope());
        panels.GetOpenedPanel<Features::BlackJack::IBlackJackGamePanel>()->GameModeButton() =
            button.AddComponent<Foundation::Actor>();
        _clicks += button.AddComponent<Button>().Clicked.Subscribe([&] {
            ++visits;
            Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadMiniSlotState);
        });
    };
    addButton(Global::PanelName::BlackjackGamePanel);
    const Subscription openings = panels.PanelOpened().Subscribe(addButton);
    const Task<> simulation = Get<IGameSimulator>().Simulate();
    ASSERT_TRUE(Loop().RunUntil([&] { return simulation.IsFinished(); }));
    EXPECT_EQ(visits, 1);
    EXPECT_EQ(Stored("energy"), 0);
}
