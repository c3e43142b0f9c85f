/*
 * Checks that event balls still on a player's balance turn into coins exactly once, by way of a
 * panel with a collect button. The shared steps put 12 balls on the server, restart the game, wait
 * for the panel and tap its button. The tests then kill the game at different moments, let another
 * reward follow, or hold the panel back while a chest's coins are counted.
 */
#include "rewards/show/GiveoutGame.hpp"

#include "engine/ui/Button.hpp"
#include "rewards/ILostWalletService.hpp"
#include "support/TakenOver.hpp"
#include "ui/hud/CommonPanel.hpp"
#include "ui/panels/IPanelService.hpp"

using Global::PanelName;

namespace {

class LostWallet : public GiveoutGame {
protected:
    void TapCollect() {
        // Without a panel the tap does nothing, so it may be repeated on every check of a wait.
        if (const auto panel = Get<Ui::IPanelService>().GetPanel(PanelName::LostWalletPanel))
            panel->Holder().Find("CollectButton")->Get<engine::Button>()->Click();
    }
    void CollectOneWallet() {
        Start();
        Line.Server.SetBalance("plinko_balls", 12);
        Game->Restart(true);
        WaitUntil([this] { return Get<Ui::IPanelService>().IsOpen(PanelName::LostWalletPanel); });
        Loop().Run(1);
        TapCollect();
    }
    // As somebody who closes whatever is in his way.
    void TapUntilTheTableIsFree() {
        // The condition taps as well as looks, so a panel that shows up late is collected too.
        WaitUntil([this] {
            TapCollect();
            return IsIn<Features::BlackJack::BlackJackGameLoopState>();
        });
        WaitForTap();
    }
};

TEST_F(LostWallet, BecomesCoinsOnceWheneverTheGameIsKilled) {
    Start();
    constexpr int balls = 12, coinsForBall = 250;
    bool wasOver = false;
    // The moments are 0, 0.9, 1.8 and so on, until one run reaches the table before its kill; that
    // run is still checked.
    for (double moment = 0; !wasOver && !HasFailure(); moment += 0.9) {
        SCOPED_TRACE(moment);
        ASSERT_LT(moment, 30);
        const std::int64_t before = Stored("money");
        Line.Server.SetBalance("plinko_balls", balls);
        Game->Restart(true);
        WaitUntil([this] { return Get<Ui::IPanelService>().IsOpen(PanelName::LostWalletPanel); });
        // At 0 and 0.9 the panel is killed untouched; from 1.8 on its button has been tapped.
        if (moment > 1) {
            Loop().Run(1);
            TapCollect();
        }
        Loop().Run(moment);
        wasOver = IsIn<Features::BlackJack::BlackJackGameLoopState>();
        Game->Restart(true);
        TapUntilTheTableIsFree();
        // The balance before is read anew each round, so every round has to add 12 * 250 = 3000,
        // however far the payment had got.
        EXPECT_EQ(Stored("money") - before, balls * coinsForBall);
        EXPECT_EQ(Stored("plinko_balls"), 0);
        EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), Stored("money"));
    }
}

TEST_F(LostWallet, ShowsItsCoinsBeforeTheNextReward) {
    CollectOneWallet();
    auto& panels = Get<Ui::IPanelService>();
    WaitUntil([&panels] { return panels.IsOpen(PanelName::RewardsPanel); });
    const auto coins = panels.GetPanel(PanelName::RewardsPanel);
    Giveout().AddReward(std::make_shared<Rewards::EnergyReward>(5), {"Test"});
    const engine::Task<> next = Giveout().PlayRewardsGiveout();
    Loop().Run(0.5);
    EXPECT_EQ(panels.GetPanel(PanelName::RewardsPanel), coins);
    ASSERT_TRUE(Loop().RunUntil([&next] { return next.IsFinished(); }, 20));
    next.Result();
}

TEST_F(LostWallet, StaysUntilItsCoinsCoverIt) {
    CollectOneWallet();
    ExpectTakenOver(Loop(), Get<Ui::IPanelService>(), PanelName::LostWalletPanel);
}

TEST_F(LostWallet, WaitsUntilAChestsCoinsHaveBeenCounted) {
    Start();
    auto& panels = Get<Ui::IPanelService>();
    const auto balls = Game->Running().GetScope().Create<Rewards::Account>(Rewards::Wallet::EventCurrency);
    balls->Initialize();
    balls->Add(12, {"Test"});
    Loop().Run(1);
    Giveout().AddReward(Chest(), {"Test"});
    const engine::Task<> chest = Giveout().PlayRewardsGiveout();
    WaitUntil([&chest] { return chest.IsFinished(); });
    const auto purse = panels.GetOpenedPanel<Ui::CommonPanel>()->WalletView;
    // If the count were already over here, the rest would prove nothing.
    ASSERT_FALSE(purse->WaitForCount().IsFinished());
    Get<Rewards::ILostWalletService>().PaySoon();
    bool isCounted = false;
    WaitUntil([&] {
        // Looked at before the panel, so that a count which ends only after the panel has opened
        // is not accepted.
        isCounted |= purse->WaitForCount().IsFinished();
        return panels.IsOpen(PanelName::LostWalletPanel);
    });
    EXPECT_TRUE(isCounted);
}

}
