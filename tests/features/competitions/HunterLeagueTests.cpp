#include "features/competitions/league/HunterLeagueGameContentEntity.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/hunt/IRoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace Features::Competitions;
using Boot::GlobalState;
using Features::Progression::QuestType;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

TEST(HunterLeagueSlots, ShowTheNextUnclaimedEntriesAndKeepTheLastOnes) {
    struct Entry {
        int Number = 0;
        bool IsClaimed = false;
    };
    std::vector<Entry> list{{1}, {2}, {3}, {4}, {5}, {6}};
    std::array<Entry*, 4> slots{};
    const auto shown = [&] {
        FillSlots(list, slots);
        std::vector<int> numbers;
        for (const Entry* entry : slots)
            numbers.push_back(entry ? entry->Number : 0);
        return numbers;
    };
    EXPECT_THAT(shown(), ElementsAre(1, 2, 3, 4));
    list[1].IsClaimed = true;
    EXPECT_THAT(shown(), ElementsAre(1, 5, 3, 4));
    list[4].IsClaimed = true;
    EXPECT_THAT(shown(), ElementsAre(1, 6, 3, 4));
    list[5].IsClaimed = true;
    EXPECT_THAT(shown(), ElementsAre(1, 6, 3, 4)) << "claimed, but nothing comes after it";
    slots = {};
    EXPECT_THAT(shown(), ElementsAre(1, 3, 4, 2)) << "after a restart";
    list.resize(3);
    slots = {};
    EXPECT_THAT(shown(), ElementsAre(1, 3, 2, 0));
}

class HunterLeagueTests : public WholeGame {
protected:
    HunterLeagueTests() {
        Play("tutorial off");
        Play("clock 2030-05-07 12:00:00");
        Play("table HunterLeague.GameMode_RoyalHunt Hunters,10,20");
        auto& server = Server.Line().Server;
        server.SetTable("HunterLeague.Quest",
                        "ID,Quest,Goal,FirstRewardType,FirstRewardValue,SecondRewardType,SecondRewardValue\n"
                        "Hunters,KillDuck,5,HunterLeaguePoint,60,Money,1000");
        server.SetTable("HunterLeague.Shop", "ID,OrderNumber,Price,RewardType,RewardValue\n"
                                             "Hunters,1,50,Money,100\nHunters,2,70,Money,10");
    }
    void StartLeague() {
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Play("event start HunterLeague Hunters");
        Run(3);
        ASSERT_TRUE(Event());
    }
    engine::Ref<HunterLeagueGameContentEntity> Event() {
        return Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
            .GetEntity<HunterLeagueGameContentEntity>();
    }
    HunterLeagueService& League() { return Event()->Container().Get<HunterLeagueService>(); }
    void DoQuest() {
        Get<Features::Progression::IQuestService>().HandleProgressQuest(QuestType::KillDuck, 7);
    }
};

TEST_F(HunterLeagueTests, PaysQuestsAndSellsPrizesOnceWheneverTheGameIsKilled) {
    StartLeague();
    const std::int64_t coins = Coins();
    DoQuest();
    for (int moment = 0; moment < 4; ++moment) {
        League().CompleteQuest(*League().GetCurrentQuests()[0]);
        Run(0.03 * moment);
        Game->Restart(true);
        StartLeague();
    }
    EXPECT_EQ(League().Points(), 60);
    for (int moment = 0; moment < 4; ++moment) {
        for (auto* offer : League().GetShopData())
            League().Buy(*offer); // the points are enough for one
        Run(0.03 * moment);
        Game->Restart(true);
        StartLeague();
    }
    EXPECT_EQ(League().Points(), 10);
    EXPECT_TRUE(RunUntilPaid());
    Run(10);
    EXPECT_EQ(Coins(), coins + 1100);
}

TEST_F(HunterLeagueTests, SellsNothingToAQuickSecondTap) {
    Server.Line().Server.SetTable("HunterLeague.Shop", "ID,OrderNumber,Price,RewardType,RewardValue\n"
                                                       "Hunters,1,5,Money,100\nHunters,2,5,Money,200\n"
                                                       "Hunters,3,5,Money,300\nHunters,4,5,Money,400\n");
    StartLeague();
    League().AddPoints(100);
    Play("panel HunterLeaguePanel");
    Run(2);
    Play("tap Offer1/LeagueOffer/Price");
    EXPECT_EQ(League().Points(), 95);
    for (int tap = 0; tap < 3; ++tap) {
        Run(0.15);
        Play("again");
    }
    EXPECT_EQ(League().Points(), 95) << "the next offer lies in the same place";
    Run(1);
    Play("tap Offer1/LeagueOffer/Price");
    EXPECT_EQ(League().Points(), 90);
}

TEST_F(HunterLeagueTests, BeginsAnewWithTheNextRunAndIsStartedByNoCalendar) {
    Play("table EventsCalendar.MainVersion "
         "HunterLeague,Hunters,2030-05-07 00:00:00,2030-05-08 23:59:59,");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    EXPECT_FALSE(Event());
    StartLeague();
    League().AddPoints(25);
    Run(1);
    Play("clock 2030-05-09 01:00:00");
    Run(3);
    EXPECT_FALSE(Event());
    StartLeague();
    EXPECT_EQ(League().Points(), 0);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

class EndingHunterLeague : public HunterLeagueTests {
protected:
    // A quest that is done pays 1000 coins and 60 points; 25 more are left.
    void StartWithSomethingLeft() {
        StartLeague();
        _coins = Coins();
        DoQuest();
        League().AddPoints(25);
        Run(1);
    }
    void ExpectAllPaid(const char* when) {
        Run(1);
        EXPECT_TRUE(RunUntilPaid()) << when;
        Run(5);
        EXPECT_EQ(Coins(), _coins + 1000 + 85 * 100) << when;
    }

private:
    std::int64_t _coins = 0;
};

TEST_F(EndingHunterLeague, PaysQuestsAndPointsToWhoSitsAtTheTable) {
    StartWithSomethingLeft();
    Play("clock 2030-05-09 01:00:00");
    Run(3);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::RewardsPanel));
    ExpectAllPaid("at its end");
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    ExpectAllPaid("after another start");
}

TEST_F(EndingHunterLeague, PaysThemWheneverTheGameIsKilled) {
    StartWithSomethingLeft();
    Play("clock 2030-05-09 01:00:00");
    for (const double moment : {0.4, 0.1, 0.05, 0.1, 0.5, 2.0}) {
        Run(moment);
        Game->Restart(true);
    }
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    ExpectAllPaid("at last");
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(EndingHunterLeague, PaysAnewWhatATesterHasEarnedAfterItsEnd) {
    StartWithSomethingLeft();
    Play("event end HunterLeague");
    ExpectAllPaid("at its end");
    StartLeague();
    League().AddPoints(85);
    const std::int64_t coins = Coins();
    Play("event end HunterLeague");
    Run(1);
    EXPECT_TRUE(RunUntilPaid());
    Run(5);
    EXPECT_EQ(Coins(), coins + 85 * 100);
}

TEST_F(HunterLeagueTests, CountsEachHuntOnce) {
    using Step = Features::Hunt::IRoyalHuntIncreaseHunterLeaguePointsState;
    StartLeague();
    Play("kings");
    Play("tap DeckView");
    Run(10);
    const auto hunt = Get<Boot::IGameModesService>().DuckHunt();
    ASSERT_TRUE(hunt);
    hunt->EnterState(hunt->FindStateType<Step>().value()); // as after the last shot
    EXPECT_EQ(League().Points(), 20);
    EXPECT_FALSE(hunt->FindStateType<Step>());
}

}
