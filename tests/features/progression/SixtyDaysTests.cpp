#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/blackjack/states/BlackJackResolveEnergyState.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "features/progression/RewardCalendarInGameData.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/OtherCountry.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using namespace Features;
using namespace Features::Progression;
using Boot::GlobalState;
using engine::DateTime;
using Global::PanelName;
using Presentation::StageId;
using testing::IsEmpty;

namespace {

// What the calendar should have come to, counted apart from the game.
struct ExpectedCalendar {
    int Streak = 0, Count = 0;
    std::int64_t Coins = 0;

    void Play(bool isAfterGap) {
        Streak = Streak == 0 || Streak == 7 || isAfterGap ? 1 : Streak + 1;
        Count = Count == 0 || Count == 10 ? 1 : Count + 1;
        Coins += Streak * 10 + (Count % 5 == 0 ? Count * 1000 : 0);
    }
};

class SixtyDays : public WholeGame {
protected:
    SixtyDays() {
        Play("tutorial off");
        auto& server = Server.Line().Server;
        server.SetTable("KingdomAdvancement.Progress",
                        "Card_type,Upgrade_number,Goal,Reward_type,Count_reward\nWinCombo,1,0,None,0\n"
                        "Energy_capacity,1,0,None,0\nShield_capacity,1,0,None,0\nDaily_tasks,1,0,None,0");
        server.SetTable("DailyRewards.DaysDefinition",
                        "Day,AvailablePacks\n1,D1\n2,D2\n3,D3\n4,D4\n5,D5\n6,D6\n7,D7");
        server.SetTable("DailyRewards.MonthDefinition", "Day,AvailablePacks\n5,M5\n10,M10");
        std::string packs = "Id,Type_1,Value_1,Type_2,Value_2,Type_3,Value_3\nM5,Money,5000\nM10,Money,10000";
        for (int day = 1; day <= 7; ++day)
            packs += fmt::format("\nD{},Money,{}", day, day * 10);
        server.SetTable("DailyRewards.RewardsDefinition", packs);
    }
    void SetClock(const DateTime& time) { Play("clock " + time.Text()); }
    bool IsCalendarOpen() { return Get<Ui::IPanelService>().IsOpen(PanelName::RewardCalendarPanel); }
    static void TeachOnly(std::vector<StageId> lessons) {
        engine::Config<Presentation::TutorialConfig>::Change([&lessons](auto& config) {
            config.IsSkipTutorial = false;
            config.Stages = std::move(lessons);
        });
    }
    bool IsLesson() { return Get<Ui::IPanelService>().IsOpen(PanelName::BlackScreenPanel); }
    void Claim(const std::string& button = "ClaimButton") {
        Play("until ClaimButton 10");
        Run(1);
        Play("tap " + button);
        Run(4);
        EXPECT_TRUE(RunUntilPaid());
        Run(1);
        EXPECT_FALSE(IsCalendarOpen());
    }
    void Check(const ExpectedCalendar& expected, const DateTime& day) {
        const auto& calendar = Get<IRewardCalendarService>();
        EXPECT_EQ(calendar.DayStreak(), expected.Streak) << day.Text();
        EXPECT_EQ(calendar.DaysCount(), expected.Count) << day.Text();
        EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'000 + expected.Coins) << day.Text();
    }
    std::optional<OtherCountry> Abroad;
};

TEST_F(SixtyDays, PayEachOneThoughTheGameIsKilledAndOpenedOnAnother) {
    SetClock({2030, 1, 1, 12, 0, 0});
    GoToTheTable();
    Play("until ClaimButton 10");
    Run(1);
    Play("tap ClaimButton");
    Run(0.3);
    SetClock({2030, 1, 2, 12, 0, 0});
    Game->Restart(true);
    GoToTheTable();
    Claim(); // the second day's
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'030);
    for (int day : {3, 4}) { // the third one's window isn't answered
        SetClock({2030, 1, day, 12, 0, 0});
        Game->Restart(true);
        GoToTheTable();
        Play("until ClaimButton 10");
    }
    Claim();
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'100);
}

TEST_F(SixtyDays, ShowTheNextOneAtMidnightToWhoPlaysOn) {
    Server.Line().DelaySeconds = 0.3;
    SetClock({2030, 1, 1, 12, 0, 0});
    GoToTheTable();
    Claim();
    SetClock({2030, 1, 1, 23, 59, 55});
    const auto& energy = Get<Rewards::Wallet>().Energy.Balance;
    for (int taps = 0; !IsCalendarOpen(); ++taps) {
        ASSERT_LT(taps, 100);
        Play("tap DeckView");
        Run(0.2);
    }
    const std::int64_t before = energy.Value();
    Run(5);
    EXPECT_EQ(energy.Value(), before); // no hand is played beneath it
    Claim();
}

TEST_F(SixtyDays, FollowOnEachOtherThoughOneWasOnlySpentOnTheIsland) {
    SetClock({2031, 5, 6, 23, 59, 50});
    GoToTheTable();
    Claim();
    Play("mode BuildMeta");
    SetClock({2031, 5, 7, 0, 0, 10});
    Run(2);
    SetClock({2031, 5, 8, 12});
    Game->Restart(true);
    GoToTheTable();
    EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 2);
    Claim();
    SetClock({2031, 5, 10, 12});
    Game->Restart(true);
    GoToTheTable();
    EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 1) << "a day was missed";
}

TEST_F(SixtyDays, CountWhereverSomethingWasDone) {
    using std::chrono::days, std::chrono::seconds;
    // After a day at the table, what he does on the island on each of the next ones, until he is killed
    // there: builds, lets the phone lie, or builds and comes to the table for his gift.
    const std::vector<std::string> cases{"b", "bb", "bbbbbb", "t", "btb", "-", "b-", "-b", "--", "--b"};
    ExpectedCalendar expected;
    DateTime day(2030, 1, 1);
    for (const std::string& visits : cases) {
        SetClock(day + seconds(1));
        Game->Restart(false);
        GoToTheTable();
        Claim();
        expected.Play(true);
        std::size_t missed = 0;
        for (const char visit : visits) {
            Play("mode BuildMeta");
            day = day + days(1);
            SetClock(day + seconds(10));
            Run(2);
            if (visit == '-') {
                ++missed;
                continue;
            }
            for (int building = 0; building < 2; ++building)
                Get<IQuestService>().HandleProgressQuest(QuestType::UpgradeBuilding, 1);
            expected.Play(std::exchange(missed, 0) > 1);
            Run(0.1);
            if (visit == 't') {
                Play("mode BlackJack");
                Claim();
            }
        }
        day = day + days(1);
        SetClock(day + seconds(1));
        Game->Restart(true);
        GoToTheTable();
        Claim();
        expected.Play(missed > 1);
        SCOPED_TRACE(visits);
        Check(expected, day);
        day = day + days(7);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(SixtyDays, DontCountForAPhoneThatOnlyLiesThereOpen) {
    DateTime now(2030, 1, 1, 12, 0, 0);
    SetClock(now);
    GoToTheTable();
    Claim();
    Run(31 * 60);
    for (int pause = 0; pause < 3 * 72; ++pause) { // its machine never sleeps
        SetClock(now = now + std::chrono::minutes(20));
        Run(0.2);
    }
    EXPECT_EQ(Get<IRewardCalendarService>().DaysCount(), 1);
    Play("tap DeckView");
    GoToTheTable();
    Claim();
    EXPECT_EQ(Get<IRewardCalendarService>().DaysCount(), 2);
    EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 1);
}

TEST_F(SixtyDays, CountForWhoComesBackToAnOpenWindowAndPlaysOn) {
    SetClock({2030, 1, 1, 12, 0, 0});
    GoToTheTable();
    Claim();
    Play("panel SettingsPanel");
    SetClock({2030, 1, 3, 12, 0, 0});
    Run(2);
    Play("tap SettingsPanel/Window/CloseButton");
    Run(1);
    for (int taps = 0; !IsCalendarOpen(); ++taps) { // without a rest in which the game could begin anew
        ASSERT_LT(taps, 40);
        Play("tap DeckView");
        Run(1);
    }
    EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 1) << "a day was missed";
}

TEST_F(SixtyDays, RewardEachDayOnce) {
    using std::chrono::days, std::chrono::hours, std::chrono::seconds;
    const std::set<int> missed{4, 5, 16, 31, 32, 33, 48};
    ExpectedCalendar expected;
    DateTime day(2030, 1, 1);
    SetClock(day + hours(9));
    GoToTheTable();
    for (int number = 1; number <= 60 && !HasFailure(); ++number, day = day + days(1)) {
        if (missed.contains(number))
            continue;
        const bool isAfterGap = missed.contains(number - 1);
        switch (number % 6) {
        case 0: // midnight at the table
            if (!isAfterGap)
                SetClock(day - seconds(2));
            SetClock(day + seconds(1));
            Run(1);
            EXPECT_TRUE(RunUntilPaid()); // by the panel that midnight has closed
            Run(4);                      // after days of absence the game begins anew
            GoToTheTable();
            break;
        case 1: // another language, after the game was closed
            number % 4 == 1 ? Abroad.reset() : void(Abroad.emplace());
            [[fallthrough]];
        case 2:
            SetClock(day + hours(20));
            Run(1);
            Game->Restart(false);
            GoToTheTable();
            break;
        case 3: // killed while the new day is being counted
            SetClock(day + seconds(1));
            Run(0.02 * number);
            Game->Restart(true);
            GoToTheTable();
            break;
        case 4: // killed in the middle of the claim
            SetClock(day + hours(8));
            Game->Restart(true);
            GoToTheTable();
            Play("tap ClaimButton");
            Run(0.07 * number);
            Game->Restart(true);
            GoToTheTable();
            break;
        case 5: // left open, so that the next midnight finds it so
            SetClock(day + hours(23));
            Game->Restart(false);
            GoToTheTable();
            expected.Play(isAfterGap);
            EXPECT_TRUE(IsCalendarOpen());
            continue;
        }
        expected.Play(isAfterGap);
        if (IsCalendarOpen())
            Claim();
        EXPECT_TRUE(RunUntilPaid()); // what a killed run has left is paid at the table
        Check(expected, day);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(SixtyDays, BringWhatTheyAreWorthInTheKingdomThatThePlayerHasReached) {
    Play("table CoefficientBalance.Game 2,3,1");
    Play("table CoefficientBalance.Game 3,6,1");
    SetClock({2030, 1, 1, 12, 0, 0});
    GoToTheTable();
    Claim();
    std::int64_t expected = 10'010;
    for (int day = 2; day <= 5; ++day) {
        Get<Kingdom::IBiomeService>().SetupNewBiome(day < 4 ? 2 : 3, {});
        Run(1);
        if (day < 4) {
            const auto& gifts = Get<IRewardCalendarService>().DailyRewardInGameData();
            EXPECT_EQ(gifts.at(day)->Rewards.front()->Value(), 3 * 10 * day) << "before the next day already";
        }
        if (day == 4) { // an older record doesn't tell for which kingdom its gifts were meant
            std::string record =
                Server.Line().Server.StoredObject("RewardCalendarSaveData", "RewardCalendar").value();
            record.replace(record.find("\"Kingdom\":2"), 11, "\"Kingdom\":0");
            Server.Line().Server.StoreObject("RewardCalendarSaveData", "RewardCalendar", record);
        }
        SetClock({2030, 1, day, 12, 0, 0});
        Game->Restart(day == 4);
        GoToTheTable();
        Claim();
        expected += 3 * 10 * day + (day == 5 ? 6 * 5000 : 0);
        EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), expected) << day;
    }
}

TEST_F(SixtyDays, PayOnceThoughMidnightComesTwice) {
    SetClock({2030, 1, 2, 0, 30, 0});
    GoToTheTable();
    Claim();
    for (const DateTime& next : {DateTime(2030, 1, 1, 23, 40), DateTime(2030, 1, 2, 9, 0)}) {
        SetClock(next);
        Game->Restart(false);
        GoToTheTable();
        EXPECT_FALSE(IsCalendarOpen());
        EXPECT_EQ(Get<IRewardCalendarService>().DaysCount(), 1);
    }
    SetClock({2030, 1, 3, 9, 0, 0});
    Game->Restart(false);
    GoToTheTable();
    Claim();
    EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 2);
}

TEST_F(SixtyDays, KeepTheTableWaitingWhileTheirWindowIsOpen) {
    SetClock({2030, 1, 1, 23, 59, 50});
    GoToTheTable();
    Claim();
    Play("clock 2030-01-02 00:00:01");
    ASSERT_EQ(Play("until ClaimButton 10"), "");
    Get<Boot::IGameModesService>().BlackJack()->EnterState<BlackJack::BlackJackResolveScenarioState>();
    Run(3);
    Claim();
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'030);
    Play("until DeckView 5");
    Run(1);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(SixtyDays, TellHowLongABoosterLastsAfterARestartToo) {
    Play("table DailyRewards.RewardsDefinition D2,Booster_BigDeal,Short");
    Play("table BoosterBigDealMania.Type Short,15");
    SetClock({2030, 1, 1, 12, 0, 0});
    GoToTheTable();
    Game->Restart(false);
    GoToTheTable();
    EXPECT_THAT(Play("tree RewardCalendarPanel"), testing::HasSubstr("\"15 min\""));
}

TEST_F(SixtyDays, GoOnWhateverHasBecomeOfTheirBoosters) {
    Play("table DailyRewards.RewardsDefinition "
         "D1,Booster_BigDeal,Usual,Booster_BuildersRush,Usual,Booster_GoldenMadness,Usual");
    Play("table DailyRewards.RewardsDefinition D2,Booster_StampsFestival,Usual");
    SetClock({2030, 1, 1, 23, 0, 0});
    GoToTheTable();
    auto& server = Server.Line().Server;
    const std::string saved = server.StoredObject("RewardCalendarSaveData", "RewardCalendar").value();
    const auto liveOverMidnight = [&](const std::string& trouble) {
        server.StoreObject("RewardCalendarSaveData", "RewardCalendar", saved);
        SetClock({2030, 1, 1, 23, 0, 0});
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState)) << trouble;
        EXPECT_TRUE(Log.Has("Nobody knows how long the booster")) << trouble;
        Run(1.5);
        SetClock({2030, 1, 2, 0, 0, 1});
        Run(1);
        EXPECT_TRUE(RunUntilPaid()) << trouble; // by the panel that midnight has closed
        Run(1);
        EXPECT_EQ(Get<IRewardCalendarService>().DayStreak(), 2) << trouble;
        Log.Errors.clear();
    };
    std::map<std::string, std::string> tables;
    for (const char* booster : {"BigDealMania", "BuildersRush", "GoldenMadness", "StampsFestival"})
        for (const char* table : {".Type", ".Definition"}) {
            const std::string name = std::string("Booster") + booster + table;
            tables[name] = server.TableText(name);
            Play("table " + name + " /dev/null");
            liveOverMidnight("without " + name);
            server.SetTable(name, tables[name]);
        }
    for (const auto& [name, text] : tables)
        Play("table " + name + " /dev/null");
    liveOverMidnight("without any table");
}

TEST_F(SixtyDays, BeginOnceTheLoadingPictureHasGone) {
    ASSERT_TRUE(Game->Running().Loop().RunUntil([this] { return IsCalendarOpen(); }));
    EXPECT_FALSE(Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>());
}

TEST_F(SixtyDays, BeginWithALessonThatGivesTheScreenBack) {
    TeachOnly({StageId::RewardCalendarTutorial});
    GoToTheTable();
    EXPECT_TRUE(IsLesson());
    Play("mode BuildMeta"); // the player is led away
    Run(3);
    EXPECT_FALSE(IsLesson());
    EXPECT_THAT(Play("tree CommonPanel"), testing::HasSubstr("MenuButton"));
    Game->Restart(false);
    GoToTheTable();
    // It may also begin between two hands, when the menu is free.
    auto& table = *Get<Boot::IGameModesService>().BlackJack();
    table.EnterState<BlackJack::BlackJackResolveEnergyState>();
    Run(2);
    EXPECT_FALSE(IsLesson());
    table.EnterState<BlackJack::BlackJackResolveScenarioState>();
    Run(2);
    Play("tap MenuButton");
    Play("until CalendarButton 5");
    Run(1);
    EXPECT_THROW(Play("tap SettingsButton"), std::exception) << "nothing leads away from the lesson";
    Play("tap CalendarButton");
    Claim("DayView/Ready");
    EXPECT_FALSE(IsLesson());
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), 10'010);
    Game->Restart(false);
    GoToTheTable();
    EXPECT_FALSE(IsLesson());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

// Before them there is no menu, through which it leads.
TEST_F(SixtyDays, BeginWithALessonAfterTheFirstHands) {
    TeachOnly({StageId::BlackJack, StageId::RewardCalendarTutorial});
    GoToTheTable();
    for (int hand = 0; hand < 2; ++hand) {
        EXPECT_FALSE(IsLesson());
        Play("tap DeckView");
        Run(8);
    }
    Game->Restart(false);
    GoToTheTable();
    EXPECT_TRUE(IsLesson());
}

}
