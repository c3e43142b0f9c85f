#include "support/WholeGame.hpp"

#include "backend/INakamaService.hpp"
#include "backend/ServerConnection.hpp"
#include "boot/modes/GameModeScene.hpp"
#include "engine/random/Random.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/excavation/mode/ExcavationGameSceneComponentsProvider.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

using namespace engine;
using Boot::GlobalState;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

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

TEST_F(WholeGame, LetsAPlayerWhoKnowsItIntoTheMenuAtOnce) {
    Play("tutorial off");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(2);
    Play("tap MenuButton");
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::MenuPanel));
}

TEST_F(WholeGame, BringsHiddenCountersBackToTheTable) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(2);
    auto& counters = Get<Ui::IPanelService>().GetPanelPresenter(Global::PanelName::CommonPanel);
    const auto& shown = *counters.GetPanel()->Get<CanvasGroup>();
    counters.ForceHide(); // as a map does
    EXPECT_EQ(shown.Alpha, 0);
    Get<Boot::IGameModesService>()
        .BlackJack()
        ->Resolve<Features::BlackJack::IBlackJackScreen>()
        ->OpenPanels();
    EXPECT_EQ(shown.Alpha, 1);
    EXPECT_TRUE(shown.Interactable);
}

TEST_F(WholeGame, DealsAndPaysThoughTheServersTablesAreEmpty) {
    Play("tutorial off");
    for (const auto& [name, table] : GameServers::ReadTables(ContentFolder() / "tables"))
        Play("table " + name + " /dev/null");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(2);
    const std::int64_t coins = Get<Rewards::Wallet>().Money.Balance.Value();
    Play("tap DeckView");
    Run(6);
    EXPECT_GT(Get<Rewards::Wallet>().Money.Balance.Value(), coins);
    Play("tap Crowns");
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::KingdomAdvancementPanel));
}

TEST_F(WholeGame, OpensNoPageOutsideItselfWhenDriven) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(Global::PanelName::SettingsPanel);
    Run(1);
    Play("tap PrivacyPolicyButton");
    EXPECT_TRUE(Log.Has("Opened: "));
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

TEST_F(WholeGame, KeepsProgressWhenItCannotBeReadAtTheStart) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const std::string saved = Play("server get PlayerSaveData Player");
    Server.Line().Refuse("storage_single_read", 1000);
    Game->Restart(false);
    const auto panel = [this] { return Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>(); };
    ASSERT_TRUE(
        Game->Running().Loop().RunUntil([&] { return panel() && panel()->FailureView->IsActive(); }, 60));
    EXPECT_EQ(Play("server get PlayerSaveData Player"), saved);
    Server.Line().Refuse("storage_single_read", 0);
    panel()->RetryButton->Click();
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(WholeGame, AsksAgainWhenTheConnectionPanelIsClosedByAnythingElse) {
    const auto closeAndWait = [this] {
        Run(5);
        Get<Ui::IPanelService>().HidePanelForce(Global::PanelName::ReconnectionPanel);
        Run(5);
        EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::ReconnectionPanel));
        Server.Line().IsDown = false;
        TapUntilConnected();
    };
    Server.Line().IsDown = true;
    closeAndWait(); // at the first login
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Server.Line().IsDown = true;
    const auto payment = Get<BackEnd::INakamaService>().Requests().UpdateWallet("money", 1, {"Test"});
    closeAndWait();
    Run(1);
    EXPECT_TRUE(payment.IsFinished());
}

TEST_F(WholeGame, TellsWhatKeepsThePlayerFromLoggingIn) {
    const std::map<int, const char*> titles{
        {0, "Connection lost"}, {401, "Wrong key"}, {507, "Not saved yet"}};
    for (const int status : {0, 401, 507}) {
        Server.Line().IsDown = status == 0;
        Server.Line().Refuse("POST /v2/account/authenticate/device", status ? 100 : 0, status);
        Game->Restart(false);
        Play("until ReconnectionPanel 20");
        const std::string panel = Play("tree ReconnectionPanel");
        for (const auto& [other, words] : titles)
            EXPECT_EQ(panel.contains(words), other == status) << words;
    }
    Server.Line().Refuse("POST /v2/account/authenticate/device", 0);
    TapUntilConnected();
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(WholeGame, PlaysWithTheTablesAndTheDateOfItsTest) {
    Play("clock 2031-05-01 10:00:00");
    Server.Line().Server.SetTable("Balance.Game", "StartMoney,StartEnergy\n77,50\n");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 77);
    EXPECT_THAT(Play("clock"), testing::StartsWith("2031-05-01 10:0"));
    Play("clock 2026-01-01 00:00:00");
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_THAT(Play("clock"), testing::StartsWith("2026-01-01 00:0"));
}

TEST_F(WholeGame, FitsTheLoadingScreenToAWindowThatChangesItsSize) {
    Server.Line().IsDown = true;
    Run(1);
    Game->Running().GetCamera()->SetScreenSize({600, 800});
    Run(0.1);
    const Vector2 size = Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>()->GetRect().Size();
    EXPECT_FLOAT_EQ(size.x / size.y, 0.75f);
}

TEST_F(WholeGame, LooksAtTheSameScreenWithItsNextCamera) {
    Game->GetCamera().SetScreenSize({600, 800});
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Game->GetCamera().ScreenSize(), Vector2(600, 800));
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

TEST_F(WholeGame, WaitsForTheServerWheneverItGoesDuringTheStart) {
    Server.Line().DelaySeconds = 0.1;
    for (const double moment : {0.0, 0.07, 0.14, 0.21, 0.28}) {
        Game->Restart(true);
        Run(moment);
        Server.Line().IsDown = true;
        Run(5);
        EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::ReconnectionPanel)) << moment;
        Server.Line().IsDown = false;
        TapUntilConnected();
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState)) << moment;
    }
}

TEST_F(WholeGame, LetsThePlayerReconnectWhateverCoversTheScreen) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Server.Line().IsDown = true;
    const auto payment = Get<BackEnd::INakamaService>().Requests().UpdateWallet("money", 1, {"Test"});
    Run(5);
    Get<Ui::ILoadingScreen>().FastShow();
    Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(Global::PanelName::SettingsPanel);
    Run(2);
    Server.Line().IsDown = false;
    TapUntilConnected();
    EXPECT_TRUE(payment.IsFinished());
}

TEST_F(WholeGame, TakesNoTapsWhileTheScreenIsCovered) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    Driving::Driver player(*Game);
    auto& cover = Get<Ui::ILoadingScreen>();
    cover.FastShow();
    Run(0.1);
    EXPECT_THAT(player.Run("tap DeckView"), HasSubstr("covered by UIRoot/Effects/InputLockPanel"));
    cover.FastHide();
    Run(0.1);
    EXPECT_EQ(player.Run("tap DeckView"), "ok");
}

TEST_F(WholeGame, WaitsInRealTimeForTheLastAnswers) {
    Game.emplace([](Scope& scope) { BackEnd::InstallServerConnection(scope, {}); });
    Game->WaitForFrame = [] { FrameLoop::Current().WaitForPost(0.1); }; // for the next answer
    auto& nakama = Get<BackEnd::INakamaService>();
    const auto login = nakama.Initialize({});
    while (!login.IsFinished()) {
        Game->WaitForFrame();
        Run(FrameLoop::UsualFrame);
    }
    for (int payment = 0; payment < 50; ++payment)
        nakama.Requests().UpdateWallet("test", 1, {"Test"});
    Game->Close();
    GameServers::GameServer server({.DataFile = DataFolder() / "gameserver.db"});
    EXPECT_EQ(server.Balance("test"), 50);
}

// A mode that fails when its scene is in sight already: its beginning, or something that nobody waits for.
template <bool IsAwaited>
class LateFailure final : public Boot::GameModeStateMachine {
public:
    explicit LateFailure(Scope* container) : GameModeStateMachine(*container) {}
    Task<> EnterBootstrapState() override { return IsAwaited ? Fail() : (Fail(), Task<>()); }
    Task<> EnterCleanupState() override { return {}; }

private:
    Task<> Fail() {
        co_await Seconds(0.2);
        throw std::runtime_error("too late");
    }
};

TEST_F(WholeGame, BringsTheTableBackWhenAModeFailsLate) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    for (const GlobalState state : {GlobalState::LoadPlinkoState, GlobalState::LoadMiniSlotState}) {
        const Boot::GameMode mode = Boot::GameModes::Of(state);
        const std::string& scene = mode.SceneName;
        const Boot::SceneType working = Boot::SceneTypes::Find(scene);
        using Scene = Features::Excavation::ExcavationGameSceneComponentsProvider;
        if (state == GlobalState::LoadPlinkoState)
            Boot::AddGameMode<LateFailure<true>, Scene>(mode);
        else
            Boot::AddGameMode<LateFailure<false>, Scene>(mode);
        Get<Boot::IGameStateMachine>().EnterState(state);
        Run(1);
        EXPECT_TRUE(Log.Has(scene + " has failed, the table comes back: too late"));
        EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState);
        Boot::GameModes::Add(mode);
        Boot::SceneTypes::Add(scene, working);
    }
}

TEST_F(WholeGame, BringsTheTableBackWhenTheIslandFails) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBuildMetaState);
    Run(2);
    const auto fail = []() -> Task<> {
        co_await NextFrame();
        throw std::runtime_error("too late");
    };
    fail();
    Run(1);
    EXPECT_TRUE(Log.Has("has failed, the table comes back: too late"));
    EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState);
}

TEST_F(WholeGame, OpensAModeThatFailedOnce) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const std::string scene = "ExcavationGameScene";
    const Boot::SceneType working = Boot::SceneTypes::Find(scene);
    using SceneService = Boot::ISceneService<Features::Excavation::ExcavationGameSceneComponentsProvider>;
    const auto withoutPart = [working](Scope& scope) {
        working.InstallBindings(scope);
        scope.Unbind<SceneService>();
    };
    const std::pair<Boot::SceneType, std::string> torn[]{
        {{working.InstallBindings, [](Scope&) { throw std::runtime_error("not today"); }}, "not today"},
        {{withoutPart, working.Start}, std::string(TypeName<SceneService>()) + " is not bound"}};
    for (const auto& [type, fault] : torn) {
        Boot::SceneTypes::Add(scene, type);
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadExcavationState);
        Run(1);
        EXPECT_TRUE(Log.Has("ExcavationGameScene has failed, the table comes back: " + fault));
        EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState);
        EXPECT_FALSE(Game->GetWorld().Root().Child(scene));
    }

    Boot::SceneTypes::Add(scene, working);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadExcavationState);
    Run(1);
    EXPECT_EQ(Mode(), GlobalState::LoadExcavationState);
}

TEST_F(WholeGame, StaysAtTheTableWhenAnEventEndsOnTheWayToItsGame) {
    Play("tutorial off");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    const std::tuple<const char*, const char*, const char*> events[]{
        {"Plinko", "Plinko_Weekend", "PlinkoButton"}, {"MiniSlot", "Slot_Crown", "MiniSlotFoldButton"}};
    for (const auto& [kind, id, button] : events)
        for (const double seconds : {0.0, 0.05, 0.1, 0.15}) {
            Play(fmt::format("event start {} {}", kind, id));
            Get<Rewards::Wallet>().FoldCurrency.Add(5, {});
            Run(3);
            Play(fmt::format("tap {}", button));
            Run(seconds);
            Play(fmt::format("event end {}", kind));
            Run(3);
            EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState) << kind << seconds;
            EXPECT_THAT(std::exchange(Log.Errors, {}), IsEmpty()) << kind << seconds;
        }
}

TEST_F(WholeGame, EndsAtTheTableWhateverModesAreAskedFor) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    for (const char* run :
         {"Plinko Plinko_Weekend", "Battler Battle_Mountain", "MiniSlot Slot_Crown"}) // their modes need them
        Play(std::string("event start ") + run);
    Run(1);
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
