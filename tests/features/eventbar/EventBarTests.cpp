#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/eventbar/BlackJackEventBarState.hpp"
#include "features/eventbar/EventBarGameContentEntity.hpp"
#include "features/eventbar/EventBarReward.hpp"
#include "features/eventbar/EventBarRewardsService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"
#include "ui/components/Haste.hpp"

using namespace Features;
using namespace Features::BlackJack;
using namespace Features::EventBar;
using Boot::GlobalState;
using testing::Each;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

constexpr const char* Header =
    "EventBarRewardType,Id,Rewards,MainRewardType,MainRewardCount,BonusRewardType,BonusRewardCount\n";

class EventBarTests : public WholeGame {
protected:
    EventBarTests() {
        Play("tutorial off");
        Play("clock 2030-05-22 12:00:00");
        SetLadder("Hearts,1,100,Money,1000,,\nHearts,2,200,Money,2000,Money,500\nHearts,3,300,Money,3000,,");
        Play("table EventsCalendar.MainVersion Bar,Hearts,2030-05-22 00:00:00,2030-05-28 "
             "23:59:59,eventbar/Hearts");
    }
    void SetLadder(const std::string& rows) {
        Server.Line().Server.SetTable("EventBarTable.Rewards", Header + rows);
    }
    void Restart() {
        Game->Restart(false);
        GoToTheTable();
    }
    Boot::GameModeStateMachine& Table() { return *Get<Boot::IGameModesService>().BlackJack(); }
    engine::Ref<EventBarGameContentEntity> Event() {
        return Get<GlobalEvents::IGlobalEventsGameContentService>().GetEntity<EventBarGameContentEntity>();
    }
    EventBarService& Points() { return Event()->Container().Get<EventBarService>(); }
    EventBarRewardsService& Ladder() { return Event()->Container().Get<EventBarRewardsService>(); }
    // What is decided about the hand that is dealt next.
    void DecideHearts(int count) {
        Table().Resolve<Markov::BlackJackMarkovProcessData>()->CountEventCards = count;
    }
    void Deal(const std::vector<CardValueType>& cards) {
        for (const CardValueType value : cards)
            Table().Resolve<IBlackJackGameService>()->SpawnCardView({1, {2, 0}, value, CardType::Blue}, {});
    }
    int Hearts() { return Event()->Container().Get<EventBarCardsCounter>().CurrentCountEventsCards(); }
};

TEST_F(EventBarTests, MarksLowCardsAndHangsItsBarOnTheTable) {
    GoToTheTable();
    ASSERT_TRUE(Event());
    EXPECT_EQ(Play("text EventBar/Kingdom1/Bar/Points"), "0/100");
    using enum CardValueType;
    DecideHearts(3);
    Deal({King, Four, Nine, Two, One});
    EXPECT_EQ(Hearts(), 3);
    Deal({Three});
    EXPECT_EQ(Hearts(), 3) << "no more than were decided";
}

TEST_F(EventBarTests, HangsTheBarOfEachKingdom) {
    Play("table Main.KingdomsQueue 3,Desert Bazaar,kingdom/Kingdom3,kingdom/MapTile3,eventbar/Kindgom3");
    GoToTheTable();
    Get<Publisher::IPublisherSdk>().ShowRatePopup(5); // or the second kingdom would ask for stars
    for (const int kingdom : {2, 3}) {                // the third one's doesn't exist
        Get<Kingdom::IBiomeService>().SetupNewBiome(kingdom, {});
        Run(1);
        Play("mode BuildMeta");
        Run(4);
        Play("mode BlackJack");
        GoToTheTable();
        EXPECT_EQ(Play("text EventBar/Kingdom2/Bar/Points"), "0/100") << kingdom;
    }
    EXPECT_THAT(Log.Errors, Each(HasSubstr("Cant Load Event bar for 3")));
}

TEST_F(EventBarTests, GrowsAsSoonAsThePlayerIsInTheNextKingdom) {
    Play("table CoefficientBalance.Game 2,3,1");
    GoToTheTable();
    Get<Kingdom::IBiomeService>().SetupNewBiome();
    Run(1);
    EXPECT_EQ(Ladder().FinalReward().Rewards.front()->Value(), 9000);
    EXPECT_EQ(Ladder().Claim().front()->Value(), 3000);
}

TEST_F(EventBarTests, EndsWhileItsCardsLieOnTheTable) {
    GoToTheTable();
    DecideHearts(2);
    Deal({CardValueType::Four, CardValueType::Two});
    Event()->Deactivate();
    Run(1);
    EXPECT_FALSE(Event());
    EXPECT_FALSE(Table().Resolve<IBlackJackRuntimeService>()->EventBar());
    Table().Resolve<ICardViewService>()->ReturnViewsToPool();
    Play("event start Bar Hearts eventbar/Hearts");
    Run(2);
    ASSERT_TRUE(Event());
    DecideHearts(2);
    Deal({CardValueType::Four, CardValueType::Two});
    EXPECT_EQ(Hearts(), 2);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(EventBarTests, LeadsUpTheLadderAndBeginsAgainAfterItsEnd) {
    GoToTheTable();
    struct Case {
        int Index, Points;
        bool IsNextReached;
        int IndexAfter, PointsAfter;
    };
    for (const Case& each :
         {Case{0, 250, false, 1, 150}, Case{0, 300, true, 1, 200}, Case{2, 320, false, 0, 20}}) {
        Points().SetRewardIndex(each.Index);
        Points().SetHearthPoints(each.Points);
        Ladder().Initialize(1);
        EXPECT_TRUE(Ladder().CanGetReward());
        EXPECT_EQ(Ladder().CanGetNextReward(), each.IsNextReached) << each.Points;
        Ladder().IncrementIndex();
        EXPECT_EQ(Points().EventProgressRewardIndex(), each.IndexAfter);
        EXPECT_EQ(Points().EventProgressCounter(), each.PointsAfter);
    }
    Ladder().Initialize(1.5f);
    EXPECT_EQ(Ladder().CurrentReward().PointsRequired, 150);
    EXPECT_EQ(Ladder().FinalReward().PointsRequired, 450);
}

TEST_F(EventBarTests, PaysNothingAgainWhenItsLadderIsCutBelowThePlayer) {
    GoToTheTable();
    const std::int64_t coins = Coins();
    Points().SetRewardIndex(2);
    Points().SetHearthPoints(290);
    Run(1);
    SetLadder("Hearts,1,0,Money,1000,,\nHearts,2,10,Money,2000,,");
    for (const char* day : {"2030-05-23", "2030-05-24", "2030-05-29"}) { // then it is over
        Play(std::string("clock ") + day + " 12:00:00");
        Restart();
        EXPECT_TRUE(RunUntilPaid());
        EXPECT_EQ(Coins(), coins) << day;
        if (Event()) {
            EXPECT_EQ(Ladder().CurrentReward().PointsRequired, 1);
            EXPECT_FALSE(Ladder().CanGetReward());
        }
    }
}

TEST_F(EventBarTests, PaysEachStepOnceWhateverMomentTheGameIsKilledAt) {
    GoToTheTable();
    const std::int64_t coins = Coins();
    Points().AddHeartPoints(930); // a whole ladder, two steps and a rest
    Run(1);
    for (int moment = 0; moment < 8; ++moment) {
        Event()->Container().Get<EventBar::IEventBarRuntimeService>().SetHasHearts(true);
        auto& queue = *Table().ResolveWithId<IBlackJackCustomRewardsScenarioService>(
            IBlackJackCustomRewardsScenarioService::PostRewardsScenario);
        queue.ApplyScenarios({});
        Run(0.02 + 0.35 * moment);
        Game->Restart(true);
        GoToTheTable();
    }
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(Coins(), coins + 1000 + 2500 + 3000 + 1000 + 2500);
    EXPECT_EQ(Points().EventProgressCounter(), 30);
    EXPECT_EQ(Points().EventProgressRewardIndex(), 2);
}

TEST_F(EventBarTests, ClimbsManyStepsEverFasterAndHurriesForATap) {
    SetLadder("Hearts,1,10,Money,1000,,");
    const auto secondsFor = [this](int steps, bool isHurried) {
        GoToTheTable();
        Points().AddHeartPoints(10 * steps);
        const double start = Game->Running().Loop().RealTime();
        Table()
            .ResolveWithId<IBlackJackCustomRewardsScenarioService>(
                IBlackJackCustomRewardsScenarioService::PostRewardsScenario)
            ->ApplyScenarios({});
        Run(1);
        if (isHurried)
            Get<Ui::Haste>().Hurry();
        Play("until RewardsPanel 20");
        const double seconds = Game->Running().Loop().RealTime() - start;
        EXPECT_TRUE(RunUntilPaid());
        return seconds;
    };
    const double one = secondsFor(1, false), twelve = secondsFor(12, false), hurried = secondsFor(12, true);
    EXPECT_LT(twelve, 6 * one);
    EXPECT_LT(hurried, twelve / 2);
}

}
