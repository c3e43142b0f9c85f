#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/achievements/AchievementsGameContentEntity.hpp"
#include "features/progression/achievements/AchievementsPanel.hpp"
#include "features/progression/achievements/AchievementsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/TakenOver.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using namespace Features::Progression;
using Boot::GlobalState;
using Global::PanelName;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

// Each day asks to have played on as many days, for one medal and 10 coins; three medals bring 1000 more.
class Achievements : public WholeGame {
protected:
    Achievements() {
        Play("tutorial off");
        auto& server = Server.Line().Server;
        std::string quests =
            "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount";
        for (const std::string id : {"First", "Later"})
            for (int day = 1; day <= 7; ++day)
                quests += "\nWeek," + id + "," + std::to_string(day) + ",Login," + std::to_string(day) +
                          ",1,Money,10";
        server.SetTable("Achievements.Quests", quests + "\nWeek,First,1,BlackJackCard,1000,1,Energy,5");
        server.SetTable(
            "Achievements.Definition",
            "ID,StartLocationNumber,WarmupLocationNumber,AchievementsType,AchievementsProgressType\n"
            "First,1,1,Week,Road\nLater,1,1,Week,Road");
        server.SetTable("Achievements.Progress",
                        "AchievementsProgressType,Reward_number,Required_score,RewardType,RewardCount\n"
                        "Road,2,100,Red_chest,-\nRoad,1,3,Money,1000");
        server.SetTable("LocalEvents.Definition",
                        "GameContentType,GameContentID,Context\nAchievements,First,");
        SetClock("2030-03-01 15:00:00");
    }
    void SetClock(const std::string& time) { Play("clock " + time); }
    void GoToTheTable() {
        WholeGame::GoToTheTable();
        ASSERT_TRUE(RunUntilPaid());
    }
    engine::Ref<AchievementsGameContentEntity> Event() {
        return Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
            .GetEntity<AchievementsGameContentEntity>();
    }
    AchievementsRuntimeService& State() { return Event()->Container().Get<AchievementsRuntimeService>(); }
    const AchievementQuestModel& Quest(int day) {
        return *State().Data.AchievementsDataByDay.at(day).front();
    }
    void ClaimOne() {
        Play("tap AchievementsButton");
        Play("until Done/ClaimButton 5");
        Run(1);
        Play("tap Done/ClaimButton");
    }
};

TEST_F(Achievements, CountEachDayOnceUntilTheFirstWeekIsOver) {
    GoToTheTable();
    EXPECT_EQ(State().CurrentDay, 1);
    EXPECT_EQ(Play("text AchievementsButton/Body/Mark"), "1");
    SetClock("2030-03-02 00:00:01");
    Run(2);
    EXPECT_EQ(State().CurrentDay, 2);
    EXPECT_EQ(Play("text AchievementsButton/Body/Mark"), "2");
    Game->Restart(true); // the new day was saved at once
    GoToTheTable();
    EXPECT_EQ(Quest(7).CurrentProgress, 2);
    SetClock("2030-03-05 00:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(State().CurrentDay, 5);
    EXPECT_EQ(Quest(7).CurrentProgress, 3);
    EXPECT_FALSE(Quest(6).IsOpened);
    SetClock("2030-03-08 00:00:01");
    Run(4);
    EXPECT_FALSE(Event());
    Game->Restart(false);
    GoToTheTable();
    EXPECT_FALSE(Event());
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(Achievements, PayWhatWasDoneWhenTheyEnd) {
    for (const bool isAway : {false, true}) {
        SetClock(isAway ? "2030-04-01 15:00:00" : "2030-03-01 15:00:00");
        if (isAway) {
            Play("table EventsCalendar.MainVersion Achievements,Later,2030-04-01 00:00:00,2030-04-08 "
                 "00:00:00,");
            Game->Restart(false);
        }
        GoToTheTable();
        Game->Restart(false); // pays nothing before the end
        GoToTheTable();
        const std::int64_t before = Coins();
        ASSERT_TRUE(AchievementsService::CanClaim(Quest(1)));
        Play("quest Login 2");
        Run(1);
        ASSERT_TRUE(Quest(3).IsCompleted && !Quest(3).IsOpened);
        SetClock(isAway ? "2030-04-09 15:00:00" : "2030-03-08 00:00:01");
        if (isAway) {
            Game->Restart(false);
            GoToTheTable();
        }
        Run(5);
        ASSERT_TRUE(RunUntilPaid());
        EXPECT_FALSE(Event());
        EXPECT_EQ(Coins(), before + 3 * 10 + 1000) << isAway;
    }
}

TEST_F(Achievements, CountAHandThoughTheGameIsKilledRightAfterIt) {
    GoToTheTable();
    const auto hands = [this] { return State().Data.AchievementsDataByDay.at(1).back()->CurrentProgress; };
    Play("tap DeckView");
    ASSERT_TRUE(Game->Running().Loop().RunUntil([&] { return hands() > 0; }, 10));
    Run(0.1);
    const int counted = hands();
    Game->Restart(true);
    GoToTheTable();
    EXPECT_EQ(hands(), counted);
}

TEST_F(Achievements, CountNoStartOnADayWithoutQuests) {
    auto& server = Server.Line().Server;
    server.SetTable("Achievements.Quests", std::regex_replace(server.TableText("Achievements.Quests"),
                                                              std::regex("\nWeek,First,2,[^\n]*"), ""));
    GoToTheTable();
    SetClock("2030-03-02 15:00:00");
    for (int start = 0; start < 2; ++start) {
        Game->Restart(false);
        GoToTheTable();
        EXPECT_EQ(Quest(7).CurrentProgress, 1);
    }
}

TEST_F(Achievements, KeepTheirMedalsWhenTheirRowMoves) {
    Play("table LocalEvents.Definition /dev/null");
    const std::int64_t coins = 10'000;
    for (const char* days :
         {"2030-03-01 00:00:00,2030-03-08 00:00:00", "2030-03-02 00:00:00,2030-03-09 00:00:00",
          "2030-02-28 00:00:00,2030-03-07 00:00:00"}) {
        Play(fmt::format("table EventsCalendar.MainVersion Achievements,Later,{},", days));
        SetClock("2030-03-02 15:00:00");
        Game->Restart(false);
        GoToTheTable();
        if (State().Data.Score == 0) {
            ClaimOne();
            Run(5);
            Play("tap AchievementPanel/Window/CloseButton");
            Run(3);
            ASSERT_TRUE(RunUntilPaid());
            Run(1);
        }
        EXPECT_EQ(State().Data.Score, 1) << days;
        EXPECT_TRUE(Quest(1).IsReceived) << days;
        EXPECT_EQ(State().CurrentDay, 2) << days;
        EXPECT_EQ(Coins(), coins + 10) << days;
    }
}

TEST_F(Achievements, OutliveAStartUnderAWrongDate) {
    SetClock("2035-01-01 12:00:00"); // the very first one
    GoToTheTable();
    SetClock("2030-03-01 15:00:00");
    Game->Restart(false);
    GoToTheTable();
    ClaimOne();
    Run(5);
    for (const char* wrong : {"2000-01-01 12:00:00", "2030-04-01 12:00:00", "2000-01-01 12:00:00"}) {
        SetClock(wrong);
        Game->Restart(false);
        GoToTheTable();
        SetClock("2030-03-03 15:00:00");
        Game->Restart(false);
        GoToTheTable();
        ASSERT_TRUE(Event());
        EXPECT_EQ(Event()->ContentData().StartDate.Text(), "2030-03-01 00:00:00") << wrong;
        EXPECT_TRUE(Quest(1).IsReceived) << wrong;
    }
    for (const char* later : {"2030-03-09 12:00:00", "2035-01-02 12:00:00"}) {
        SetClock(later);
        Game->Restart(false);
        GoToTheTable();
        EXPECT_FALSE(Event()) << later;
    }
}

TEST_F(Achievements, NeverRunTwice) {
    auto& server = Server.Line().Server;
    server.SetTable("EventsCalendar.MainVersion",
                    "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                    "Achievements,Later,2030-02-28 12:00:00,2030-03-12 00:00:00,\n"
                    "Achievements,Later,2030-03-07 12:00:00,2030-03-14 00:00:00,\n"
                    "Achievements,Later,2030-03-20 12:00:00,2030-03-27 00:00:00,");
    GoToTheTable();
    EXPECT_EQ(Event()->ContentData().GameContentID, "First");
    SetClock("2030-03-07 11:00:00");
    Game->Restart(false);
    GoToTheTable();
    SetClock("2030-03-07 13:00:00");
    Run(3);
    EXPECT_EQ(Play("event"), "Achievements First until 2030-03-08 00:00:00\n");
    SetClock("2030-03-10 13:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Play("event"), "Achievements Later until 2030-03-14 00:00:00\n")
        << "the one that was on at his first start is left out";
    // A run that starts at noon: a day that was opened at midnight stays open.
    SetClock("2030-03-20 13:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(State().CurrentDay, 1);
    SetClock("2030-03-21 00:00:01");
    Run(2);
    EXPECT_EQ(State().CurrentDay, 2);
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(State().CurrentDay, 2);
    EXPECT_EQ(Quest(7).CurrentProgress, 2);
}

TEST_F(Achievements, BeginWithTheirFirstDayAtMidnight) {
    Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                  "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                  "Achievements,Later,2030-03-20 00:00:00,2030-03-27 00:00:00,");
    GoToTheTable();
    SetClock("2030-03-19 23:59:50");
    Game->Restart(false);
    GoToTheTable();
    ASSERT_FALSE(Event());
    SetClock("2030-03-19 23:59:59");
    Run(5);
    ASSERT_TRUE(Event());
    EXPECT_EQ(State().CurrentDay, 1);
}

TEST_F(Achievements, PayAClaimOnceWheneverItIsCutOff) {
    GoToTheTable();
    const std::int64_t before = Coins();
    for (int day = 1; day <= 4; ++day) {
        SetClock("2030-03-0" + std::to_string(day) + " 16:00:00");
        Game->Restart(false);
        GoToTheTable();
        ClaimOne();
        Run(0.03 * day * day);
        Game->Restart(true);
        GoToTheTable();
        if (AchievementsService::CanClaim(Quest(day))) { // cut off before it was saved
            ClaimOne();
            Run(4);
        }
        Game->Restart(false);
        GoToTheTable();
        EXPECT_EQ(State().Data.Score, day);
        EXPECT_EQ(Coins(), before + 10 * day + (day >= 3 ? 1000 : 0)) << day;
    }
}

TEST_F(Achievements, PayTheSameQuestInEachRun) {
    Play("table LocalEvents.Definition /dev/null");
    std::int64_t coins = 10'000;
    for (const char* week :
         {"2030-03-01 00:00:00,2030-03-08 00:00:00", "2030-03-15 00:00:00,2030-03-22 00:00:00"}) {
        Play(fmt::format("table EventsCalendar.MainVersion Achievements,Later,{},", week));
        SetClock(std::string(week, 10) + " 15:00:00");
        Game->Restart(false);
        GoToTheTable();
        ClaimOne();
        Run(4);
        Game->Restart(false);
        GoToTheTable();
        EXPECT_EQ(Coins(), coins += 10) << week;
    }
}

TEST_F(Achievements, KeepTheNamesOfTheirClaimsWhenAQuestIsGone) {
    GoToTheTable();
    auto& quests = State().Data.AchievementsDataByDay.at(1);
    quests.at(0)->Type = QuestType(99);
    quests.at(0)->IsCompleted = false;
    quests.at(1)->IsCompleted = true;
    Server.Line().TakeCalls();
    ClaimOne();
    Run(4);
    Play("tap AchievementPanel/Window/CloseButton");
    Run(3);
    ASSERT_TRUE(RunUntilPaid());
    EXPECT_TRUE(HasPaidFor(R"({"Achievement_Quest":"1-1"})"));
}

TEST_F(Achievements, OpenTheGreatChestByATapAnywhere) {
    auto& server = Server.Line().Server;
    server.SetTable("Achievements.Quests",
                    "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount\n"
                    "Week,First,1,Login,1,5,Money,10\nWeek,First,2,Login,9,1,Money,10");
    std::string road = "AchievementsProgressType,Reward_number,Required_score,RewardType,RewardCount";
    for (int reward = 1; reward <= 4; ++reward)
        road += fmt::format("\nRoad,{0},{0},Money,1000", reward);
    server.SetTable("Achievements.Progress", road + "\nRoad,5,5,Red_chest,-");
    GoToTheTable();
    ClaimOne();
    Run(2.4);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(PanelName::AchievementPanel));
    Play("tap FinalDark");
    Run(2);
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::AchievementPanel));
    EXPECT_TRUE(Get<Rewards::IGiveoutRewardsService>().GiveoutInProgress());
}

TEST_F(Achievements, PayOnTheirWayWhenTheNumberIsThere) {
    auto& server = Server.Line().Server;
    server.SetTable("Achievements.Quests",
                    "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount\n"
                    "Week,First,1,Login,1,5,Money,10");
    GoToTheTable();
    ClaimOne();
    EXPECT_TRUE(
        Game->Running().Loop().RunUntil([this] { return std::ranges::count(Heard(), "win/prize") > 0; }, 5));
    EXPECT_GE(std::stoi(Play("text Medals/Text")), 3);
}

TEST_F(Achievements, StayUntilTheirRewardsCoverThem) {
    GoToTheTable();
    ClaimOne();
    Run(4);
    Play("tap AchievementPanel/Window/CloseButton");
    ExpectTakenOver(Game->Running().Loop(), Get<Ui::IPanelService>(), PanelName::AchievementPanel);
}

TEST_F(Achievements, KeepAClaimWhenAnotherDayIsOpened) {
    GoToTheTable();
    SetClock("2030-03-02 16:00:00");
    Game->Restart(false);
    GoToTheTable();
    const std::int64_t before = Coins();
    ClaimOne();
    Run(0.1);
    Play("tap Days/Day2");
    Run(1);
    Play("tap Done/ClaimButton");
    Run(0.1);
    Play("tap Days/Day7");
    Run(4);
    EXPECT_EQ(State().Data.Score, 2);
    Play("tap AchievementPanel/Window/CloseButton");
    Run(6);
    EXPECT_EQ(Coins(), before + 20);
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::AchievementPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(Achievements, AreAllClaimedByAThumbThatTapsOn) {
    constexpr int rowHeight = 200;
    struct Thumb {
        int Way;
        double Pause;
    };
    const std::vector<Thumb> thumbs{{0, 0.35}, {0, 0.5}, {0, 1.2}, {-rowHeight, 0.2}, {-rowHeight, 0.5}};
    constexpr int questsOfDay = 5;
    std::string quests = "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount";
    for (std::size_t day = 1; day <= thumbs.size(); ++day)
        for (int quest = 0; quest < questsOfDay; ++quest)
            quests += fmt::format("\nWeek,First,{},Login,1,1,Money,10", day);
    Server.Line().Server.SetTable("Achievements.Quests", quests + "\nWeek,First,7,Login,99,1,Money,10");
    GoToTheTable();
    SetClock("2030-03-05 15:00:00");
    Game->Restart(false);
    GoToTheTable();
    Play("tap AchievementsButton");
    Run(1);
    int medals = 0;
    for (std::size_t day = 1; day <= thumbs.size(); ++day) {
        const Thumb& thumb = thumbs[day - 1];
        Play(fmt::format("tap Days/Day{}", day));
        Run(1);
        Play("tap Done/ClaimButton#1");
        for (int tap = 1; tap < questsOfDay; ++tap) {
            Run(thumb.Pause);
            Play(fmt::format("again 0 {}", thumb.Way));
        }
        EXPECT_EQ(State().Data.Score, medals += questsOfDay) << thumb.Way << " every " << thumb.Pause;
    }
    Play("tap AchievementPanel/Window/CloseButton"); // while the last medals fly
    Run(3);
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::AchievementPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(Achievements, GoDownWhenClaimedOnceTheFingerRests) {
    GoToTheTable();
    ClaimOne();
    const auto& rows = Get<Ui::IPanelService>().GetOpenedPanel<AchievementsPanel>()->Quests->Holder();
    const engine::Ref claimed = rows.GetInChildren<AchievementQuestRowMonoComponent>();
    Run(0.9);
    EXPECT_EQ(claimed->GetRect().AnchoredPosition().y, 0);
    Run(3);
    EXPECT_LT(claimed->GetRect().AnchoredPosition().y, 0);
}

TEST_F(Achievements, OpenTheNextDayInAnOpenPanel) {
    GoToTheTable();
    SetClock("2030-03-01 23:59:55");
    Play("tap AchievementsButton");
    Run(1);
    SetClock("2030-03-02 00:00:01");
    Run(1);
    EXPECT_EQ(State().CurrentDay, 2);
    EXPECT_THAT(Play("tree Days/Day2"), Not(HasSubstr("Lock")));
    EXPECT_THAT(Play("tree Days/Day3"), HasSubstr("Lock"));
}

}
