#include "blackjack/TableGame.hpp"

#include "features/adrewards/RewardForAdsPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

using namespace engine;
using Global::PanelName;

namespace {

class AdRewards : public TableGame {
protected:
    AdRewards() {
        StartGame();
        Driving::Driver driver(*Game);
        Server.AddCommands(driver, *Game);
        driver.Do("table AdsBiomReward.BuildMetaMoneyReward coins_now,1,25000");
        WaitForTap();
    }
    // Opens the panel, reads its amount and taps so often on one of its buttons.
    std::string Visit(PanelName name, const char* button, int taps = 1) {
        const Task<> visit = Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(name);
        Loop().Run(1);
        const auto panel = Get<Ui::IPanelService>().GetOpenedPanel<Features::AdRewards::RewardForAdsPanel>();
        std::string amount = panel->CountText->GetText();
        for (int tap = 0; tap < taps; ++tap)
            panel->Holder().Find(button)->Get<Button>()->Click();
        EXPECT_TRUE(Loop().RunUntil([&visit] { return visit.IsFinished(); }));
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(name));
        Loop().Run(1);
        return amount;
    }
};

TEST_F(AdRewards, ArePaidOnceForAYes) {
    const std::int64_t money = Stored("money"), energy = Stored("energy");
    EXPECT_EQ(Visit(PanelName::MoneyForAdsRewardPanel, "Window/TakeButton", 2), "+ 25 000");
    EXPECT_EQ(Stored("money") - money, 25'000);
    const std::string gift = Visit(PanelName::EnergyForAdsRewardPanel, "Window/TakeButton", 2);
    EXPECT_EQ("+" + std::to_string(Stored("energy") - energy), gift);
}

TEST_F(AdRewards, AreNotPaidWhenTheWindowIsClosed) {
    const std::int64_t money = Stored("money"), energy = Stored("energy");
    Visit(PanelName::MoneyForAdsRewardPanel, "Window/CloseButton");
    Visit(PanelName::EnergyForAdsRewardPanel, "Window/CloseButton");
    EXPECT_EQ(Stored("money"), money);
    EXPECT_EQ(Stored("energy"), energy);
}

}
