#include "support/LogCapture.hpp"

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/SceneTypes.hpp"
#include "engine/random/Random.hpp"
#include "engine/storage/Files.hpp"
#include "engine/storage/Preferences.hpp"
#include "game/DrivenServer.hpp"
#include "game/ProjectInstaller.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"

#include <gmock/gmock.h>

using namespace engine;
using Boot::GlobalState;
using testing::ElementsAre;

// The whole game in virtual time, with its server in memory and nobody watching.
class WholeGame : public testing::Test {
protected:
    static void SetUpTestSuite() {
        SetContentFolder(PROJECT_FOLDER "/content");
        Cardkeep::AddGameContent();
    }
    WholeGame() {
        SetDataFolder(testing::TempDir() + "cardkeep-game-" + std::to_string(getpid()));
        std::filesystem::remove_all(DataFolder());
        Preferences::RemoveAll();
        Game.emplace(Server.Connect());
    }
    template <class Service>
    Service& Get() {
        return Game->Running().GetScope().Get<Service>();
    }
    std::optional<GlobalState> Mode() { return Get<Boot::IGameStateMachine>().CurrentState(); }
    bool RunTo(GlobalState mode, double seconds = 60) {
        return Game->Running().Loop().RunUntil(
            [&] {
                return Mode() == mode && !Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
            },
            seconds);
    }
    void Run(double seconds) { Game->Running().Loop().Run(seconds); }

    LogCapture Log;
    Cardkeep::DrivenServer Server;
    std::optional<Cardkeep::Game> Game;
};

TEST_F(WholeGame, StartsStepByStepAndComesToTheTable) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    std::vector<std::string> steps;
    for (const std::string& line : Log.Lines)
        if (const auto place = line.find("Start: "); place != std::string::npos)
            steps.push_back(line.substr(place + 7));
    EXPECT_THAT(steps,
                ElementsAre("Load Save Data", "Load Wallet", "Load Sounds", "Load Kingdom Advancement",
                            "WarmUp Visual", "Load Biome", "Load Shop", "Load Global Events", "Load Features",
                            "Load BlackJack", "WarmUp GameModes", "Done warmup GameModes", "Load Game"));

    std::vector<std::string> events;
    std::istringstream file(ReadFile(DataFolder() / "events.log").value_or(""));
    for (std::string line; std::getline(file, line);)
        if (line.starts_with("bootstrap_state"))
            events.push_back(line.substr(line.find('\t') + 1));
    EXPECT_THAT(events,
                ElementsAre("Online services,Addressables,Publisher SDK", "Nakama", "Load SaveData",
                            "Initialize 0", "Initialize 1", "Global events", "Game shop initialized"));
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'000);
    EXPECT_FALSE(Log.Has("The start ended"));
}

TEST_F(WholeGame, OffersANewTryWhenAStepOfTheStartFails) {
    Server.Line().Refuse("get_config_items_by_version", 100);
    const auto panel = [this] { return Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>(); };
    ASSERT_TRUE(
        Game->Running().Loop().RunUntil([&] { return panel() && panel()->FailureView->IsActive(); }, 60));
    EXPECT_TRUE(Log.Has("The start ended at \"Load Save Data\""));
    Server.Line().Refuse("get_config_items_by_version", 0);
    panel()->RetryButton->Click();
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(WholeGame, IsAtTheTableAgainAfterAKillAtAnyMomentOfTheStart) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Game->Restart(true);
    for (int moment = 0; moment < 10; ++moment) {
        Run(0.07 * moment);
        Game->Restart(true);
    }
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'000);
}

TEST_F(WholeGame, WaitsForTheServerAtTheStart) {
    Server.Line().IsDown = true;
    Run(5);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::ReconnectionPanel));
    Server.Line().IsDown = false;
    auto* button = Get<Ui::IPanelService>()
                       .GetPanel(Global::PanelName::ReconnectionPanel)
                       ->Holder()
                       .Find("Window/RetryButton")
                       ->Get<Button>();
    button->Click();
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(WholeGame, OpensAModeThatFailedOnce) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const std::string scene = "PlinkoGameScene";
    const Boot::SceneType working = Boot::SceneTypes::Find(scene);
    Boot::SceneTypes::Add(scene,
                          {working.InstallBindings, [](Scope&) { throw std::runtime_error("not today"); }});
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadPlinkoState);
    Run(1);
    EXPECT_TRUE(Log.Has("PlinkoGameScene did not open, the table comes back: not today"));
    EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState);
    EXPECT_FALSE(Game->GetWorld().Root().Child(scene));

    Boot::SceneTypes::Add(scene, working);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadPlinkoState);
    Run(1);
    EXPECT_EQ(Mode(), GlobalState::LoadPlinkoState);
}

TEST_F(WholeGame, EndsAtTheTableWhateverModesAreAskedFor) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const std::vector modes{GlobalState::LoadBuildMetaState,    GlobalState::LoadMoveMetaState,
                            GlobalState::LoadObserveMetaState,  GlobalState::LoadBiomeAttack,
                            GlobalState::LoadGatesRobberyState, GlobalState::LoadDuckHuntPartyState,
                            GlobalState::LoadExcavationState,   GlobalState::LoadMiniSlotState,
                            GlobalState::LoadPlinkoState,       GlobalState::LoadAutoBattleState,
                            GlobalState::LoadDefaultState};
    for (const GlobalState mode : modes) {
        Get<Boot::IGameStateMachine>().EnterState(mode);
        if (mode != GlobalState::LoadDefaultState)
            EXPECT_TRUE(RunTo(mode, 5)) << NameOf(mode);
        Run(0.5);
    }
    Random chance(11);
    for (int change = 0; change < 1000; ++change) {
        Get<Boot::IGameStateMachine>().EnterState(modes[std::size_t(chance.Integer(0, int(modes.size())))]);
        if (chance.Fraction() < 0.5)
            Run(chance.Real(0, 0.4f));
    }
    Run(3);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadDefaultState);
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(1);
    int scenes = 0;
    for (const auto& object : Game->GetWorld().Root().Children())
        scenes += object->Name().ends_with("GameScene");
    EXPECT_EQ(scenes, 2); // the table and the building site
    for (const std::string& line : Log.Errors)
        ADD_FAILURE() << line;
}
