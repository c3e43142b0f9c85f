#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/competitions/ITournamentService.hpp"
#include "features/competitions/event/TournamentGameContentEntity.hpp"
#include "features/competitions/panel/TournamentEndPanel.hpp"
#include "features/competitions/tournament/TournamentRuns.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/raids/IRaidSteps.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/OtherCountry.hpp"
#include "support/TakenOver.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using namespace Features::Competitions;
using Boot::GlobalState;
using engine::DateTime;
using testing::IsEmpty;

namespace {

// A raid brings 25 stars, and 50 are to join. Every place pays 1000 coins, and the way there 1, 10 and 100.
class TournamentTests : public WholeGame {
protected:
    static constexpr std::chrono::days Week{7};

    TournamentTests() {
        Play("tutorial off");
        SetCalendar({0, 1, 2, 3, 4, 5, 6, 7, 8, 9});
        SetClock(0, std::chrono::hours(12));
        std::string places = "Member_number,Energy,Money,Chest_1,Chest_2";
        for (int place = 1; place <= 50; ++place)
            places += "\n" + std::to_string(place) + ",,1000,-,-";
        auto& server = Server.Line().Server;
        server.SetTable("Tournament.TournamentReward_50_01", places);
        server.SetTable("Tournament.TournamentProgressType",
                        "TournamentProgressType,Reward_number,Required_score,RewardType,RewardCount\n"
                        "Weekend,1,100,Money,1\nWeekend,2,200,Money,10\nWeekend,3,300,Money,100");
        server.SetTable("Tournament.TournamentMemberStartScore",
                        "Member_number,MinRangeForMaxScore,MaxRangeForMaxScore,MinScore\n50,60,91,0");
        server.SetTable("Tournament.TournamentType",
                        "TournamentType,Count_members,Rewards_table,Required_to_start_score,"
                        "Max_tournament_currency_for_attack,Max_tournament_currency_for_robbery,"
                        "Max_tournament_currency_for_duck\n"
                        "Weekend,50,Tournament.TournamentReward_50_01,50,25,40,80");
    }
    // A tournament from Thursday to Sunday in each of these weeks, or so much later.
    void SetCalendar(const std::vector<int>& weeks, std::chrono::days later = {}) {
        std::string rows = "GameContentType,GameContentID,DateStart,DateEnd,Context";
        for (const int week : weeks) {
            const DateTime start = _first + week * Week + later;
            rows += "\nTournament,Tournament_Weekend," + start.Text() + "," +
                    (start + std::chrono::hours(96)).Text() + ",";
        }
        Server.Line().Server.SetTable("EventsCalendar.MainVersion", rows);
    }
    void SetClock(int week, engine::TimeSpan sinceStart) {
        Play("clock " + (_first + week * Week + sinceStart).Text());
    }
    void Start(bool isKilled = false) {
        if (std::exchange(_isStarted, true)) {
            Game->Restart(isKilled);
        }
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(4);
    }
    engine::Ref<TournamentGameContentEntity> Event() {
        return Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
            .GetEntity<TournamentGameContentEntity>();
    }
    void Earn(int points) { Event()->Container().Get<TournamentService>().IncreasePlayerScore(points); }
    // Whatever windows there are.
    void TapThrough(int seconds) {
        for (int passed = 0; passed < seconds; ++passed) {
            for (const char* button :
                 {"Rules/Window/CloseButton", "TournamentEndPanel/Standing/ContinueButton",
                  "TournamentEndPanel/Prize/ClaimButton", "TournamentPanel/Window/CloseButton",
                  "BotsNewsPanel/Window/CloseButton", "RewardCalendarPanel/Window/ClaimButton"})
                try {
                    Play(std::string("tap ") + button);
                } catch (const std::exception&) { // it isn't there now
                }
            Run(1);
        }
    }
    std::vector<std::string> Stored() { return Get<TournamentRuns>().Ids(); }

private:
    const DateTime _first{2030, 5, 2};
    bool _isStarted = false;
};

TEST_F(TournamentTests, PaysTenInARowOnceWhateverThePlayerDoes) {
    Start();
    std::int64_t coins = Coins();
    std::optional<OtherCountry> abroad;
    for (int week = 0; week < 10; ++week) {
        SCOPED_TRACE(week);
        week % 4 == 2 ? void(abroad.emplace()) : abroad.reset(); // from one start to the next
        if (week > 0) {
            SetClock(week, std::chrono::hours(12));
            Start(week % 3 == 1);
        }
        ASSERT_TRUE(Event());
        Earn(40);
        TapThrough(4);
        Earn(5000);
        Run(week % 2);
        if (week % 4 == 3) // killed between the gain and its showing
            Start(true);
        if (week == 5) // its row has gone
            SetCalendar({6, 7, 8, 9});
        SetClock(week, std::chrono::hours(97)); // the game runs, and finds that the time is over
        if (week % 2 == 1)
            Start(week % 4 == 1); // or it was closed meanwhile
        if (week % 5 == 2) {      // killed while it shows the end
            Run(3);
            Start(true);
        }
        TapThrough(16);
        EXPECT_TRUE(RunUntilPaid());
        coins += 1111;
        EXPECT_EQ(Coins(), coins);
        EXPECT_THAT(Stored(), IsEmpty());
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, PaysOnceThoughItsRowMoves) {
    SetClock(0, std::chrono::hours(36));
    Start();
    const std::int64_t coins = Coins();
    Earn(5000);
    TapThrough(10);
    for (const int later : {1, -1}) {
        SetCalendar({0}, std::chrono::days(later));
        Start();
        EXPECT_GE(Event()->Container().Get<TournamentService>().GetCurrentPointsCount(), 5000);
        TapThrough(10);
        EXPECT_TRUE(RunUntilPaid());
        EXPECT_EQ(Coins(), coins + 111) << later;
    }
    SetClock(0, std::chrono::hours(73));
    TapThrough(16);
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(Coins(), coins + 1111);
    EXPECT_THAT(Stored(), IsEmpty());
}

TEST_F(TournamentTests, BeginsAnewWhenTheRecordHasLostItsMembers) {
    Start();
    ASSERT_THAT(Stored(), testing::SizeIs(1));
    auto& runs = Get<TournamentRuns>();
    runs.Find(Stored().front())->TournamentMembersData.clear();
    runs.Save();
    Run(1);
    Start(true);
    Get<Ui::IPanelService>().OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(
        Global::PanelName::TournamentPanel);
    Run(1);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::TournamentPanel));
    Earn(1);
}

TEST_F(TournamentTests, StaysUntilItsRewardsCoverIt) {
    Start();
    TapThrough(5);
    Play("stars 5000");
    Play("until TournamentPanel 10");
    Run(1); // the bar still runs
    Play("tap TournamentPanel/Window/CloseButton");
    ExpectTakenOver(Game->Running().Loop(), Get<Ui::IPanelService>(), Global::PanelName::TournamentPanel);
}

TEST_F(TournamentTests, ComesBackWhenTheFirstStarsHavePaid) {
    Start();
    TapThrough(5);
    const std::int64_t coins = Coins();
    Play("stars 5000");
    Play("until TournamentPanel 10");
    const auto& rewards = Get<Ui::IPanelService>().GetPanelPresenter<Rewards::RewardsPanelPresenter>(
        Global::PanelName::RewardsPanel);
    EXPECT_TRUE(Game->Running().Loop().RunUntil([&] { return rewards.CoversScreen(); }, 15));
    ASSERT_TRUE(RunUntilPaid());
    Run(3);
    EXPECT_EQ(Coins(), coins + 111);
    Play("tap TournamentPanel/Window/CloseButton");
    Run(1);
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::TournamentPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, ShowsTheResultWhenTheStarsHavePaid) {
    Start();
    TapThrough(5);
    Play("stars 5000");
    Play("until TournamentPanel 10"); // where the bar shows what they bring
    Run(1);
    SetClock(0, std::chrono::hours(97));
    bool isPaying = false, isOver = false;
    for (int moment = 0; moment < 200 && !isOver; ++moment) {
        Run(0.2);
        isPaying = Get<Rewards::IGiveoutRewardsService>().GiveoutInProgress();
        isOver = Get<engine::World>().Root().GetInChildren<TournamentEndPanel>();
    }
    EXPECT_TRUE(isOver);
    EXPECT_FALSE(isPaying);
}

TEST_F(TournamentTests, ShowsItsEndToWhoLeftTheTableUnderIt) {
    for (int week = 0; week < 10; ++week) {
        SCOPED_TRACE(week);
        SetClock(week, std::chrono::hours(95));
        Start();
        const std::int64_t coins = Coins();
        Earn(5000);
        TapThrough(5);
        SetClock(week, std::chrono::hours(96) - std::chrono::seconds(1));
        Run(2 + 0.1 * (week / 2)); // around the moment at which its window comes
        Play("mode BuildMeta");
        ASSERT_TRUE(RunTo(GlobalState::LoadBuildMetaState));
        Run(1);
        if (week % 2 == 1)
            Start(true);
        else
            Play("tap HomeButton");
        Play("until TournamentEndPanel 10");
        TapThrough(8);
        EXPECT_TRUE(RunUntilPaid());
        EXPECT_EQ(Coins(), coins + 1111);
        EXPECT_THAT(Stored(), IsEmpty());
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, PaysAndForgetsARunWhoseDressIsGone) {
    SetClock(0, std::chrono::hours(95));
    Start();
    const std::int64_t coins = Coins();
    Earn(5000);
    TapThrough(5);
    Get<TournamentRuns>().Find(Get<TournamentRuns>().Ids().at(0))->Context = "competitions/Torn";
    SetClock(0, std::chrono::hours(96));
    Run(10);
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(Coins(), coins + 1111);
    EXPECT_THAT(Stored(), IsEmpty());
    EXPECT_TRUE(Log.Has("there is no config/competitions/Torn.json"));
}

// The next day's calendar comes with the same midnight.
TEST_F(TournamentTests, ShowsItsEndWithNothingOverIt) {
    Server.Line().Server.SetTable("KingdomAdvancement.Progress",
                                  "Card_type,Upgrade_number,Goal,Reward_type,Count_reward\n"
                                  "WinCombo,1,0,None,0\nEnergy_capacity,1,0,None,0\nDaily_tasks,1,0,None,0");
    Server.Line().DelaySeconds = 0.1;
    for (const auto& [week, pastime] :
         {std::pair(0, "panel ShopPanel"), std::pair(1, "stars 20"), std::pair(2, "stars 200")}) {
        SCOPED_TRACE(pastime);
        SetClock(week, std::chrono::hours(95));
        Start();
        TapThrough(10);
        Play("stars 60");
        TapThrough(8);
        SetClock(week, std::chrono::hours(96) - std::chrono::seconds(1));
        Play(pastime);
        Run(1.5);
        if (week == 0)
            Play("tap CloseButton");
        bool wasOver = false, wasCalendarOpen = false;
        for (int moment = 1; moment < 300; ++moment) {
            Run(0.1);
            const bool isOver = Get<engine::World>().Root().GetInChildren<TournamentEndPanel>();
            const bool isCalendarOpen =
                Get<Ui::IPanelService>().IsOpen(Global::PanelName::RewardCalendarPanel);
            ASSERT_FALSE(isOver && isCalendarOpen) << moment;
            wasOver |= isOver;
            wasCalendarOpen |= isCalendarOpen;
            if (moment % 20 == 0)
                TapThrough(1);
        }
        EXPECT_TRUE(wasOver);
        EXPECT_TRUE(wasCalendarOpen);
    }
}

TEST_F(TournamentTests, IsHeardWhenTheLastStarLands) {
    Start();
    TapThrough(5);
    Play("stars 60"); // the first ones open the window
    TapThrough(8);
    Play("stars 10");
    EXPECT_TRUE(Game->Running().Loop().RunUntil(
        [this] { return testing::Value(Heard(), testing::Contains("coins/one")); }, 4));
}

TEST_F(TournamentTests, LetsThePlayerGoOnWhileTheStarsFly) {
    Start();
    TapThrough(5);
    Play("stars 60"); // the first ones open the window
    TapThrough(8);
    auto& energy = Get<Rewards::Wallet>().Energy.Balance;
    Server.Line().TakeCalls();
    for (const int stars : {10, 100}) { // the second gain reaches a reward
        SCOPED_TRACE(stars);
        const std::int64_t before = energy.Value();
        Play("stars " + std::to_string(stars));
        Run(0.5);
        Play("tap DeckView");
        Run(0.3);
        EXPECT_LT(energy.Value(), before);
        Run(8);
        EXPECT_TRUE(RunUntilPaid());
    }
    EXPECT_TRUE(HasPaidFor("Tournament"));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

// At any moment of a hand that leads into a raid, and in the raid.
TEST_F(TournamentTests, KeepsTheStarsOfTestersUntilTheHandIsSettled) {
    Start();
    TapThrough(5);
    Play("setting debug_enabled 1");
    constexpr int ofTheRaid = 25;
    int stars = 0;
    for (const double moment : {0.1, 0.5, 0.9, 1.8, 2.7, 3.6, 6.0}) {
        SCOPED_TRACE(moment);
        Play("jacks");
        Play("tap DeckView");
        Run(moment);
        Play("stars 60");
        Play("tester Tournament/Addstars 60");
        ASSERT_TRUE(RunTo(GlobalState::LoadBiomeAttack, 10));
        Run(3);
        Play("tap Target");
        Run(8);
        Play("tap Next");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        TapThrough(16);
        EXPECT_EQ(Event()->Container().Get<TournamentService>().GetCurrentPointsCount(),
                  stars += 60 + 60 + ofTheRaid);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, BeginsAnewForASimulation) {
    Start();
    Earn(5000);
    const auto reset = Event()->Container().Get<TournamentService>().ForceReset();
    Run(1);
    EXPECT_TRUE(reset.IsFinished());
    for (const bool isRestarted : {false, true}) {
        if (isRestarted)
            Start(true);
        EXPECT_EQ(Event()->Container().Get<TournamentService>().GetCurrentPointsCount(), 0) << isRestarted;
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, TellsOfItsPrizesWithoutHidingItsCross) {
    Start();
    Earn(60); // no prize yet, which would be given out now
    TapThrough(4);
    Play("panel TournamentPanel");
    Run(3);
    Driving::Driver screen(*Game);
    const auto heightOf = [&screen](const char* name) {
        return screen.Find(name).GetTransform().Position().y;
    };
    Play("tap Strip/Reward2");
    Run(0.5);
    EXPECT_GT(heightOf("Hint/Window"), heightOf("Strip/Reward2"));
    Play("again");
    Run(1);
    Play("tap Track/LastPrize");
    Run(0.5);
    EXPECT_LT(heightOf("Hint/Window"), heightOf("Track/LastPrize"));
}

TEST_F(TournamentTests, PaysNothingBelowTheStartScore) {
    Start();
    const std::int64_t coins = Coins();
    Earn(49);
    SetClock(0, std::chrono::hours(97));
    TapThrough(10);
    EXPECT_EQ(Coins(), coins);
    EXPECT_THAT(Stored(), IsEmpty());
}

// Who earns little and stays away is overtaken by all.
TEST_F(TournamentTests, PaysForThePlaceAtTheEnd) {
    std::string places = "Member_number,Energy,Money,Chest_1,Chest_2";
    for (int place = 1; place <= 50; ++place)
        places += "\n" + std::to_string(place) + ",," + std::to_string(place * 1000) + ",-,-";
    Server.Line().Server.SetTable("Tournament.TournamentReward_50_01", places);
    Start();
    Earn(60);
    TapThrough(10);
    for (auto& member : Get<TournamentRuns>().Find(Stored().front())->TournamentMembersData)
        member.MaxScore = 100;
    Get<TournamentRuns>().Save();
    Run(1);
    const std::int64_t coins = Coins();
    SetClock(0, std::chrono::hours(97));
    Start();
    TapThrough(16);
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(Coins(), coins + 50'000);
}

TEST_F(TournamentTests, ShowsWhoJoinsInTheLastHoursWhereHeStands) {
    const auto place = [this] {
        return Event()->Container().Get<TournamentRuntimeDataService>().TournamentPlayerData().Number;
    };
    for (const bool isKilled : {false, true}) {
        SetClock(isKilled, std::chrono::hours(94));
        Start();
        auto& run = Event()->Container().Get<TournamentRuntimeDataService>().TournamentData();
        for (auto& member : run.TournamentMembersData)
            member.MaxScore = 1000;
        Earn(500);
        Run(1);
        if (isKilled) // before he has seen it
            Start(true);
        TapThrough(10);
        EXPECT_EQ(place(), 50);
        SetClock(isKilled, std::chrono::hours(95));
        Run(31);
        EXPECT_EQ(place(), 50);
    }
}

// Nobody sees their end without playing a hand.
TEST_F(TournamentTests, ForgetsThoseInWhichNothingWasPlayed) {
    for (int week = 0; week < 3; ++week) {
        SetClock(week, std::chrono::hours(12));
        Start();
        EXPECT_EQ(Stored().size(), 1u) << week;
    }
    Earn(5000);
    Run(1);
    SetClock(3, std::chrono::hours(12));
    Start();
    EXPECT_EQ(Stored().size(), 2u) << "this one owes him a prize";
}

TEST_F(TournamentTests, PaysOnceWhateverMomentTheGameIsKilledAt) {
    Start();
    const std::int64_t coins = Coins();
    Earn(5000);
    Run(1);
    SetClock(0, std::chrono::hours(97));
    for (int moment = 0; moment < 12; ++moment) {
        Run(0.05 * moment);
        TapThrough(moment / 3);
        Start(true);
    }
    TapThrough(4);
    EXPECT_TRUE(RunUntilPaid());
    Run(5);
    EXPECT_EQ(Coins(), coins + 1111);
}

TEST_F(TournamentTests, BeginsTheNextOneWhereTheLastEnds) {
    std::string rows = "GameContentType,GameContentID,DateStart,DateEnd,Context";
    for (int day = 2; day < 4; ++day)
        rows += fmt::format("\nTournament,Tournament_Weekend,2030-05-0{0} 00:00:00,2030-05-0{1} 00:00:00,",
                            day, day + 1);
    Server.Line().Server.SetTable("EventsCalendar.MainVersion", rows);
    Start();
    const std::int64_t coins = Coins();
    for (int day = 0; day < 2; ++day) {
        SCOPED_TRACE(day);
        TapThrough(4);
        ASSERT_TRUE(Event());
        EXPECT_EQ(Event()->ContentData().StartDate.Day(), 2 + day);
        Earn(5000);
        Play("tap TournamentButton"); // it ends while its window is open
        Run(1);
        EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::TournamentPanel));
        SetClock(0, std::chrono::hours(24 * (day + 1)) + std::chrono::seconds(1));
        TapThrough(14);
    }
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(Coins(), coins + 2 * 1111);
    EXPECT_FALSE(Event());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, CountsARaidForItsBet) {
    Start();
    Play("jacks");
    TapThrough(4);
    Get<Rewards::Wallet>().Energy.Add(100, {"test"});
    auto& bet = *Get<Boot::IGameModesService>().BlackJack()->Resolve<Features::BlackJack::INextDeckStorage>();
    bet.SetBetForSimulator(3);
    Play("tap DeckView");
    Run(10);
    bet.SetBetForSimulator(1); // as when a booster ends meanwhile
    const auto raid = Get<Boot::IGameModesService>().BiomeAttack();
    ASSERT_TRUE(raid);
    raid->EnterState(raid->FindStateType<Features::Raids::IRaidPointsStep>().value()); // when it is decided
    EXPECT_EQ(Event()->Container().Get<TournamentService>().GetCurrentPointsCount(), 3 * 25);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(TournamentTests, KeepsTheStarsOfARaidInWhichTheGameEnds) {
    Start();
    Play("jacks");
    TapThrough(4);
    Play("tap DeckView");
    Run(10);
    ASSERT_TRUE(Get<Boot::IGameModesService>().BiomeAttack());
    for (int start = 0; start < 2; ++start) {
        Start(true);
        EXPECT_EQ(Event()->Container().Get<TournamentService>().GetCurrentPointsCount(), 25);
    }
}

}
