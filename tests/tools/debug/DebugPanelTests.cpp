#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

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

}
