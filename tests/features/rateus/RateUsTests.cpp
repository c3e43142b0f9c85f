#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/rateus/BlackJackRateUsScenario.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "support/WholeGame.hpp"

using namespace Features;
using Boot::GlobalState;
using Global::PanelName;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
using testing::IsEmpty;

namespace {

class RateUsTests : public WholeGame {
protected:
    RateUsTests() {
        engine::Config<RateUs::StoreConfig>::Change(
            [](auto& store) { store.Address = "https://store.example"; });
        Play("tutorial off");
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(3);
    }
    void Ask() {
        auto& queue = *Get<Boot::IGameModesService>().BlackJack()->ResolveWithId<Scenarios>(
            Scenarios::PreRewardsScenario);
        _scenario = Game->Running().GetScope().Create<RateUs::BlackJackRateUsScenario>(queue);
        _asking = _scenario->Apply({});
        Run(1);
    }
    bool IsAsking() { return !_asking.IsFinished(); }
    bool IsOpen(PanelName panelName) { return Get<Ui::IPanelService>().IsOpen(panelName); }
    bool WasAsked() { return Get<Publisher::IPublisherSdk>().WasRatePopupShown(); }

private:
    engine::Share<RateUs::BlackJackRateUsScenario> _scenario;
    engine::Task<> _asking;
};

TEST_F(RateUsTests, LeadsHappyPlayersToTheStoreByTheirFirstTap) {
    Ask();
    EXPECT_FALSE(WasAsked());
    Play("tap RateUsPanel/Window/Stars/Star4");
    Play("tap RateUsPanel/Window/Stars/Star1");
    Run(3);
    EXPECT_FALSE(IsAsking());
    EXPECT_TRUE(WasAsked());
    EXPECT_THAT(engine::ReadFile(engine::DataFolder() / "events.log").value(),
                testing::HasSubstr("rating\t4"));
    EXPECT_TRUE(Log.Has("Opened: https://store.example/store/apps/details?id="));
    EXPECT_FALSE(IsOpen(PanelName::RateUsPanel) || IsOpen(PanelName::RateusSorryPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RateUsTests, AsksUnhappyPlayersWhatIsWrong) {
    Ask();
    Play("tap RateUsPanel/Window/Stars/Star3");
    Run(3);
    EXPECT_TRUE(IsOpen(PanelName::RateusSorryPanel));
    EXPECT_FALSE(Log.Has("Opened: "));
    Play("tap RateusSorryPanel/Window/SupportButton");
    Play("tap RateusSorryPanel/Window/CloseButton");
    Run(1);
    EXPECT_FALSE(IsAsking());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RateUsTests, LeadsNowhereWhoeverClosesIt) {
    Ask();
    Play("tap RateUsPanel/Window/CloseButton");
    Run(3);
    EXPECT_FALSE(IsAsking());
    EXPECT_TRUE(WasAsked());
    EXPECT_FALSE(Log.Has("Opened: "));
    EXPECT_FALSE(IsOpen(PanelName::RateUsPanel) || IsOpen(PanelName::RateusSorryPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RateUsTests, GoesOnWhenItsPanelIsTakenAway) {
    Ask();
    Get<Ui::IPanelService>().HidePanelForce(PanelName::RateUsPanel);
    Run(1);
    EXPECT_FALSE(IsAsking());
    EXPECT_FALSE(WasAsked());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(RateUsTests, ComesOnceInTheSecondKingdom) {
    EXPECT_FALSE(Get<RateUs::RateUsService>().NeedToShowRateUs());
    Get<Kingdom::IBiomeService>().SetupNewBiome(2, {});
    auto& giveout = Get<Rewards::IGiveoutRewardsService>();
    giveout.AddReward(std::make_shared<Rewards::MoneyReward>(5), Foundation::MetaDataCreator::Create("Test"));
    Run(2);
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(1);
    EXPECT_FALSE(IsOpen(PanelName::RateUsPanel)) << "before the player has what he has earned";
    ASSERT_TRUE(RunUntilPaid());
    Run(3);
    ASSERT_TRUE(IsOpen(PanelName::RateUsPanel));
    Play("tap RateUsPanel/Window/Stars/Star5");
    Run(3);
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    EXPECT_FALSE(IsOpen(PanelName::RateUsPanel));
}

}
