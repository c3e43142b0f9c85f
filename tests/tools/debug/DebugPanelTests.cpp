#include "backend/INakamaService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"
#include "tools/debug/DebugPanel.hpp"

using Boot::GlobalState;
using Features::Boosters::BoosterType;
using Global::PanelName;

namespace {

class DebugPanelTests : public WholeGame {
protected:
    void Begin(bool isTester) {
        Play("tutorial off");
        Play(isTester ? "setting debug_enabled 1" : "setting debug_enabled 0");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(3);
        ASSERT_TRUE(RunUntilPaid());
        Run(1);
    }
    void OpenTab(const std::string& name) {
        Play("type d");
        Play("until DebugPanel 5");
        Run(1);
        Play("tap Tabs/" + name);
        Run(0.1);
    }
    bool IsOpen(PanelName panel) { return Get<Ui::IPanelService>().IsOpen(panel); }
    Rewards::Wallet& Wallet() { return Get<Rewards::Wallet>(); }
};

TEST_F(DebugPanelTests, AnswersNobodyButTesters) {
    Begin(false);
    for (const char* way : {"type d", "panel DebugPanel"}) {
        Play(way);
        Run(2);
        EXPECT_FALSE(IsOpen(PanelName::DebugPanel)) << way;
    }
    Play("panel SettingsPanel");
    Run(1);
    Play("tap SupportButton");
    Run(2);
    EXPECT_FALSE(IsOpen(PanelName::DebugPanel)) << "the support button";
}

TEST_F(DebugPanelTests, OffersTheSameToTheDriver) {
    Begin(false);
    EXPECT_THROW(Play("tester Wallet/Addtothewallet/Apply 500"), Driving::DriveError);
    Play("setting debug_enabled 1");
    const auto coins = Wallet().Money.Balance.Value();
    EXPECT_THAT(Play("tester"), testing::HasSubstr("Map/Movetoakingdom/2FrostHarbour"));
    Play("tester Addtothewallet/Apply 500");
    Run(1);
    EXPECT_EQ(Wallet().Money.Balance.Value(), coins + 500);
}

TEST_F(DebugPanelTests, LeavesTheKeysToATextField) {
    Begin(true);
    Play("panel PlayerProfileChangerPanel");
    Run(1);
    Play("tap NameField");
    Play("type d");
    Run(1);
    EXPECT_FALSE(IsOpen(PanelName::DebugPanel));
    Play("key Enter");
    Run(0.1);
    Play("type d");
    Run(1);
    EXPECT_TRUE(IsOpen(PanelName::DebugPanel));
}

TEST_F(DebugPanelTests, ChangesTheWalletByWhatWasTyped) {
    Begin(true);
    const auto coins = Wallet().Money.Balance.Value(), folds = Wallet().FoldCurrency.Balance.Value();
    OpenTab("Wallet");
    Play("tap Coins/Field");
    Play("type 500");
    Play("tap Folds/Plus");
    Play("tap Energy/Proposals/Empty");
    Play("tap Apply");
    Run(2);
    EXPECT_FALSE(IsOpen(PanelName::DebugPanel));
    EXPECT_EQ(Wallet().Money.Balance.Value(), coins + 500);
    EXPECT_EQ(Wallet().FoldCurrency.Balance.Value(), std::max<std::int64_t>(folds, 0) + 10);
    EXPECT_EQ(Wallet().Energy.Balance.Value(), 0);
}

TEST_F(DebugPanelTests, ChangesNothingWhenAFieldHoldsNoNumber) {
    Begin(true);
    const auto coins = Wallet().Money.Balance.Value();
    OpenTab("Wallet");
    Play("tap Coins/Plus");
    Play("tap Energy/Field");
    Play("type lots");
    Play("tap Apply");
    Run(2);
    EXPECT_TRUE(IsOpen(PanelName::DebugPanel));
    EXPECT_EQ(Wallet().Money.Balance.Value(), coins);
}

TEST_F(DebugPanelTests, FindsAKingdomByItsLabelAndMovesThere) {
    Begin(true);
    OpenTab("Map");
    Play("tap Search");
    Play("type #2.");
    Run(0.1);
    EXPECT_THAT(Play("tree DebugPanel"), testing::Not(testing::HasSubstr("#3. ")));
    const auto& kingdom = Get<Features::Kingdom::IBiomeService>().CurrentBiomeConfig();
    ASSERT_EQ(kingdom.Value()->Number, 1);
    Play("tap 2FrostHarbour");
    Run(5);
    EXPECT_EQ(kingdom.Value()->Number, 2);
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(DebugPanelTests, LeavesNoWindowOverTheNextMode) {
    Begin(true);
    Play("panel SettingsPanel");
    Run(1);
    OpenTab("Map");
    Play("tap Excavation");
    Run(3);
    EXPECT_EQ(Mode(), GlobalState::LoadExcavationState);
    EXPECT_FALSE(IsOpen(PanelName::SettingsPanel));
    EXPECT_FALSE(IsOpen(PanelName::CommonPanel)) << "the menu would lead away";
}

// In the windows of the events themselves, where nobody else sees them.
TEST_F(DebugPanelTests, HasButtonsInTheGamesOwnWindows) {
    struct Case {
        PanelName Window;
        const char* Button;
        const char* Event = "";
    };
    const Case cases[]{{PanelName::SettingsPanel, "TestersButton"},
                       {PanelName::RewardCalendarPanel, "CalendarDays/NextDay"},
                       {PanelName::RewardCalendarPanel, "CalendarDays/SkipDay"},
                       {PanelName::AchievementPanel, "QuestRow/Debug", "Achievements Week"},
                       {PanelName::AchievementPanel, "AchievementsDay"},
                       {PanelName::MagicNumberEventPanel, "MagicNumberFinish", "MagicNumber Magic_20"}};
    for (const bool isTester : {false, true}) {
        Play("restart");
        Begin(isTester);
        const auto coins = Wallet().Money.Balance.Value();
        for (const Case& each : cases) {
            SCOPED_TRACE(each.Button);
            if (*each.Event)
                Play(std::string("event start ") + each.Event);
            Run(1);
            Play("panel " + engine::NameOf(each.Window));
            Run(1);
            const std::string tap = std::string("tap ") + each.Button;
            if (isTester)
                Play(tap);
            else
                EXPECT_THROW(Play(tap), Driving::DriveError);
            Run(8);
            for (const PanelName window : {PanelName::DebugPanel, each.Window})
                Get<Ui::IPanelService>().HidePanelForce(window);
            EXPECT_TRUE(RunUntilPaid());
            Run(1);
        }
        EXPECT_EQ(Wallet().Money.Balance.Value() > coins, isTester);
        EXPECT_EQ(Play("event").find("Magic_20") == std::string::npos, isTester) << "it is won and over";
    }
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_F(DebugPanelTests, MakesANewPlayerAtTheSecondOfTwoQuickTaps) {
    Begin(true);
    Wallet().Money.Add(12345, {"Test"});
    Run(1);
    for (const double pause : {1.5, 0.3}) {
        Play("restart");
        Play("server delay 3"); // so that the loading screen stays for a while
        Play("until ResetButton");
        Play("tap ResetButton");
        Run(pause);
        Play("tap ResetButton");
        Play("server delay 0");
        Run(10);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        EXPECT_EQ(Wallet().Money.Balance.Value() > 12345, pause > 1) << pause;
    }
}

TEST_F(DebugPanelTests, KeepsTheLastSavesForTheirPlayerAlone) {
    Begin(true);
    for (const std::string restart : {"Restart", "Newplayer"}) {
        Server.Line().DelaySeconds = 0.2; // so that they still wait when the game restarts
        for (const char* save : {"First", "Second", "Last"})
            Get<BackEnd::INakamaService>().Requests().WriteStorageObjects(R"({"Level":7})", "Test", save);
        Play("tester " + restart);
        Play("run 10");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        EXPECT_EQ(Server.Line().Server.StoredObject("Test", "Last").has_value(), restart == "Restart")
            << restart;
    }
}

TEST_F(DebugPanelTests, BeginsEachTabAtItsTop) {
    Begin(true);
    OpenTab("Map");
    const auto& list = *Get<Ui::IPanelService>().GetOpenedPanel<Tools::DebugPanel>()->List;
    Play("drag Window/List 0 900");
    Run(1);
    EXPECT_LT(list.NormalizedPosition().y, 0.9f);
    Play("tap Tabs/Rewards");
    Run(0.1);
    EXPECT_FLOAT_EQ(list.NormalizedPosition().y, 1);
}

TEST_F(DebugPanelTests, SwitchesABoosterOnAndOff) {
    Begin(true);
    const auto& boosters = Get<Features::Boosters::IGlobalBoosterService>();
    for (const bool isOn : {true, false}) {
        OpenTab("Rewards");
        Play("tap Goldenmadness");
        Run(3);
        EXPECT_EQ(boosters.IsBoosterActive(BoosterType::GoldenMadness), isOn);
        if (isOn)
            Play("tap GoldenMadnessPanel/Window/CloseButton");
    }
}

TEST_F(DebugPanelTests, EndsATournamentThatIsPaidOnce) {
    Begin(true);
    Play("event start Tournament Tournament_Weekend");
    Run(3);
    Play("tap TournamentPanel/Rules/Window/CloseButton");
    Run(1);
    Play("tap TournamentPanel/Window/CloseButton");
    Run(2);
    Play("stars 20000");
    Play("until TournamentPanel 10"); // the player looks at it when it ends
    Run(12);                          // and the stars have paid
    const auto before = Wallet().Money.Balance.Value();
    OpenTab("Events");
    Play("tap Finishit");
    Play("until ClaimButton 20");
    Run(2);
    Play("tap ClaimButton");
    ASSERT_TRUE(RunUntilPaid());
    const auto paid = Wallet().Money.Balance.Value();
    EXPECT_GT(paid, before);
    EXPECT_FALSE(IsOpen(PanelName::TournamentPanel));
    EXPECT_FALSE(Log.Has("GoneError"));
    Play("restart");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    ASSERT_TRUE(RunUntilPaid());
    EXPECT_EQ(Wallet().Money.Balance.Value(), paid);
}

// Also without the event that an action is made for.
TEST_F(DebugPanelTests, LetsEachActionFollowTheOthers) {
    Begin(true);
    for (const char* tab : {"Wallet", "Rewards", "Events"})
        for (std::size_t index = 0, count = 1; index < count; ++index) {
            auto& panels = Get<Ui::IPanelService>();
            panels.HidePanelForce(PanelName::DebugPanel);
            Run(0.1);
            panels.OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::DebugPanel);
            Run(0.1);
            auto panel = panels.GetOpenedPanel<Tools::DebugPanel>();
            ASSERT_TRUE(panel);
            panel->Tabs->Find(tab)->GetInChildren<engine::Button>()->Click();
            std::vector<engine::Button*> actions;
            for (const auto& section : panel->Sections->Children())
                if (!section->IsDoomed())
                    for (const auto& action : section->Find("Actions")->Children())
                        actions.push_back(action->GetInChildren<engine::Button>());
            count = actions.size();
            const std::string name = std::string(tab) + "/" + actions[index]->Holder().Name();
            const std::size_t errors = Log.Errors.size();
            actions[index]->Click();
            Run(2);
            for (std::size_t error = errors; error < std::min(Log.Errors.size(), errors + 3); ++error)
                ADD_FAILURE() << name << ": " << Log.Errors[error];
        }
}

}
