/*
 * Follows a player from the last step of a kingdom through the congratulations and over the map
 * into the next one, and checks that he moves once and is paid once. The shared start leaves one
 * step to buy, and a tap on building 0 sets the ending in motion. Tests then disturb the way with
 * restarts, departures, late or refused answers and altered tables. Money is compared with sums of
 * the purse, the price and the rewards, so a missing or double payment shows. A derived fixture
 * adds an event whose prize comes on top.
 */
#include "kingdom/BuildingSite.hpp"

#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/boom/KingdomBoomGameContentEntity.hpp"
#include "features/kingdom/map/BuildingViewMonoComponent.hpp"
#include "features/kingdom/map/MapSceneComponentsProvider.hpp"

using namespace engine;
using namespace Features::Kingdom;
using Boot::GlobalState;
using Global::PanelName;

namespace {

class FinishedKingdom : public BuildingSite {
protected:
    // One step is missing.
    void StartBeforeTheLastStep() {
        Start(1'000'000);
        // Building 0 stays one level below its maximum and the others are at theirs, so a single
        // Tap(0) finishes the kingdom.
        for (BiomeElementUpgradeData& building : Get<IUpgradeStorage>().Data().ElementUpgradeData)
            building.Level = building.MaxLevel - (building.Index == 0 ? 1 : 0);
        Get<IUpgradeStorage>().Save();
        Run(1);
    }
    // The game ends at one step after the other on the way to the next kingdom.
    void KillOnTheWay() {
        // Each moment counts from the latest restart, the first one from where the caller left
        // off. The growing times let the game end at different points, from its start to the
        // congratulations and beyond.
        for (const double moment : {0.05, 0.5, 2.5, 4.0, 5.0, 7.0}) {
            Run(moment);
            // The panel waits for the player. Without the tap, later moments would get no further
            // than the congratulations.
            if (Get<Ui::IPanelService>().IsOpen(PanelName::CongratulationsPanel))
                Play("tap NextButton");
            Run(0.4);
            Game->Restart(true);
        }
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(25);
    }
    bool RunToPanel(PanelName panel) {
        return Game->Running().Loop().RunUntil([&] { return Get<Ui::IPanelService>().IsOpen(panel); }, 20);
    }
    // The price of the last step, then the kingdom's reward.
    static constexpr std::int64_t lastMoney = 1'000'000 - 40'000 + 110'000;
};

TEST_F(FinishedKingdom, LeadsOverTheMapToTheNextOne) {
    StartBeforeTheLastStep();
    Tap(0);
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    Play("tap NextButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadMoveMetaState));
    EXPECT_EQ(Get<IBiomeService>().GetCurrentKingdomLevel(), 2);
    Play("gone Confetti 1"); // it belongs to the last one
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(15);
    EXPECT_EQ(Stored("money"), lastMoney);
    GoThere();
    EXPECT_EQ(Building(0).Level, -1);
    EXPECT_EQ(Get<IUpgradeStorage>().GetUpgradesCount(), 25);
}

TEST_F(FinishedKingdom, LeadsTheBalloonToWhereATabletShowsIt) {
    StartBeforeTheLastStep();
    Tap(0);
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    const Ref<Camera> camera = Game->Running().GetCamera();
    // Set before the tap, so that the map opens on a screen of this shape.
    camera->SetScreenSize({768, 1024});
    Play("tap NextButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadMoveMetaState));
    Run(3);
    const auto* scene = Game->Running().GetWorld().Root().GetInChildren<MapSceneComponentsProvider>();
    const auto* balloon = scene->PlayerMarker->Holder().Find("Picture")->Get<SpriteRenderer>();
    // Viewport y is 0 at the lower edge of the screen, so the lowest point of the picture must lie
    // above it.
    EXPECT_GT(camera->WorldToViewport({0, balloon->Bounds().Min().y}).y, 0);
}

TEST_F(FinishedKingdom, LeadsOnThoughItsLuckIsRefused) {
    StartBeforeTheLastStep();
    Tap(0);
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    // One wallet call is refused. The player must still reach the map, and the log must tell that
    // the luck is missing.
    Server.Line().Refuse("update_wallet", 1);
    Play("tap NextButton");
    EXPECT_TRUE(RunTo(GlobalState::LoadMoveMetaState, 10));
    EXPECT_TRUE(Log.Has("The kingdom ends without its luck"));
}

TEST_F(FinishedKingdom, EndsOnTheNextVisitWhenThePlayerHasLeft) {
    StartBeforeTheLastStep();
    Tap(0);
    for (const double moment : {0.8, 3.0}) { // before and while he is congratulated
        Run(moment);
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBlackJackState);
        Run(3);
        EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(PanelName::CongratulationsPanel)) << moment;
        // Begins the next pass and, after the last one, the visit in which the ending must show.
        // Having left twice must not count as having seen it.
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBuildMetaState);
    }
    EXPECT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
}

TEST_F(FinishedKingdom, EndsInTheVisitInWhichItsLastStepIsAnswered) {
    StartBeforeTheLastStep();
    Server.Line().DelaySeconds = 6;
    Tap(0);
    LeaveByTheMenu(1);
    GoThere();
    // Shows that the last step is still unanswered when the second visit begins, because the delay
    // of 6 outlasts the return. The panel must therefore come from the answer arriving during the
    // visit, not from entering a finished kingdom.
    EXPECT_FALSE(Get<IUpgradeStorage>().AllMaxLevel());
    EXPECT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
}

TEST_F(FinishedKingdom, PaysAsTheNearestOneThatHasAReward) {
    // There is a row for kingdom 9 alone, so kingdom 1 must take its reward from there: 1'000'000
    // - 40'000 + 5'000 = 965'000.
    Server.Line().Server.SetTable("BuildMeta.KingdomRewardsProgress",
                                  "LocationNumber,Energy,Money\n9,-,5000\n");
    StartBeforeTheLastStep();
    Tap(0);
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    Play("tap NextButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(15);
    EXPECT_EQ(Stored("money"), 1'000'000 - 40'000 + 5000);
    EXPECT_TRUE(Log.Has("BuildMeta.KingdomRewardsProgress has no row for 1"));
}

TEST_F(FinishedKingdom, IsLeftOnceAndPaidOnceWhereverTheGameEnds) {
    StartBeforeTheLastStep();
    Tap(0);
    KillOnTheWay();
    EXPECT_EQ(Get<IBiomeService>().GetCurrentKingdomLevel(), 2);
    EXPECT_EQ(Stored("money"), lastMoney);
    EXPECT_GT(Stored("lucky"), 0);
}

TEST_F(FinishedKingdom, CountsAsOneOpenedChestWhereverTheGameEnds) {
    GameServers::GameServer& server = Server.Line().Server;
    server.SetTable("Achievements.Quests",
                    "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount\n"
                    "Week,First_week,1,OpenChest,100,1,Money,10");
    server.SetTable("LocalEvents.Definition",
                    "GameContentType,GameContentID,Context\nAchievements,First_week,");
    StartBeforeTheLastStep();
    Tap(0);
    KillOnTheWay();
    // The comma ends the number, so that a progress of 10 would not pass for 1.
    EXPECT_THAT(server.StoredObject("Event", "Achievements").value(),
                testing::HasSubstr("\"CurrentProgress\":1,"));
}

class RefusedKingdom : public FinishedKingdom, public testing::WithParamInterface<int> {};

TEST_P(RefusedKingdom, IsLeftAndPaidThoughTheServerRefusesToSaveIt) {
    StartBeforeTheLastStep();
    Tap(0);
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    // Set once the panel is open, so that the refusal meets the writes made on leaving the kingdom
    // rather than those of the last step. The parameter also picks the restart below: 1 and 3 pass
    // false, 2 and 4 pass true.
    Server.Line().Refuse("storage_single_write", GetParam(), 400);
    Play("tap NextButton");
    Run(6);
    Game->Restart(GetParam() % 2 == 0);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(25);
    EXPECT_EQ(Get<IBiomeService>().GetCurrentKingdomLevel(), 2);
    EXPECT_EQ(Stored("money"), lastMoney);
}
INSTANTIATE_TEST_SUITE_P(Refusals, RefusedKingdom, testing::Values(1, 2, 3, 4));

class KingdomBoom : public FinishedKingdom {
protected:
    // reward fills the cells Type_1 and Value_1 together, so it must hold exactly one comma, as in
    // Money,60000 or Gift_chest,-. The tables are in place before the game starts and the last
    // step is tapped.
    void StartInTheEvent(const std::string& reward = "Money,60000") {
        Server.Line().Server.SetTable("KingdomBoom.RewardBundles",
                                      "Id,Type_1,Value_1,Type_2,Value_2,Type_3,Value_3\nWeekend," + reward +
                                          ",-,-,-,-\n");
        Play("table EventsCalendar.MainVersion "
             "KingdomBoom,Boom_Weekend,2031-05-05 00:00:00,2031-05-08 00:00:00,");
        StartBeforeTheLastStep();
        Tap(0);
    }
    // The game was killed in the finished kingdom.
    void FinishJustBeforeTheNextRun() {
        // The kingdom is finished in the first run of the event, but the game ends at the panel.
        // The clock then moves past that run into a second one, so the next start meets a new run
        // with an old ending still open.
        StartInTheEvent();
        ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
        Play("clock 2031-05-09 12:00:00");
        Play("table EventsCalendar.MainVersion "
             "KingdomBoom,Boom_Weekend,2031-05-09 00:00:00,2031-05-12 00:00:00,");
        StartAgain();
    }
    // The sum holds one prize, so the check fails both when the first run's prize is lost and when
    // a further start pays it again.
    void StartAgain() {
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(25);
        EXPECT_EQ(Stored("money"), lastMoney + prize) << "only of the run in which it was finished";
    }
    bool IsOn() {
        return bool(Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
                        .GetEntity<KingdomBoomGameContentEntity>());
    }
    static constexpr std::int64_t prize = 60'000;
};

TEST_F(KingdomBoom, PaysForTheKingdom) {
    StartInTheEvent();
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    Run(1);
    Play("tap NextButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(25);
    EXPECT_EQ(Stored("money"), lastMoney + prize);
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(25);
    EXPECT_EQ(Stored("money"), lastMoney + prize);
}

TEST_F(KingdomBoom, PaysOnceWhereverTheGameEnds) {
    StartInTheEvent();
    KillOnTheWay();
    EXPECT_EQ(Stored("money"), lastMoney + prize);
}

TEST_F(KingdomBoom, FillsItsChestByTheFinishedKingdomThoughTheGameEndsOnTheWay) {
    Server.Line().Server.SetTable("Chest.Chest_Values",
                                  "Name_chest,Type_probabilities,Values\nGift_chest,Money,60000\n");
    // Kingdom 1 has the factor 1 and kingdom 2 the factor 5. Filled by the finished kingdom the
    // chest gives 60'000, which equals prize; filled by the next one it would give 300'000.
    Server.Line().Server.SetTable("CoefficientBalance.Chest", "Kingdoms,Money,Energy\n1,1,1\n2,5,5\n");
    StartInTheEvent("Gift_chest,-");
    KillOnTheWay();
    EXPECT_EQ(Stored("money"), lastMoney + prize);
}

TEST_F(KingdomBoom, PaysThoughItIsOverBeforeThePlayerHasSeenIt) {
    StartInTheEvent();
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    // The clock passes the end and the calendar has no further run, so the prize must come from
    // what was kept about the finished kingdom.
    Play("clock 2031-05-09 12:00:00");
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(25);
    EXPECT_EQ(Stored("money"), lastMoney + prize);
}

TEST_F(KingdomBoom, PaysForEachKingdomInOneRunThoughTheNextBeginsBeforeThePlayerHasLeft) {
    FinishJustBeforeTheNextRun();
    StartAgain();
    ASSERT_TRUE(IsOn());
    // Finishes the second kingdom without buying steps, so no price has to be taken off the money
    // compared below.
    for (BiomeElementUpgradeData& building : Get<IUpgradeStorage>().Data().ElementUpgradeData)
        building.Level = building.MaxLevel;
    Get<IBiomeService>().SetupNewBiome();
    const std::int64_t before = Stored("money");
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBlackJackState);
    Run(25);
    EXPECT_GT(Stored("money"), before + prize);
}

TEST_F(KingdomBoom, PaysForTheNextKingdomThoughItsRecordHasLostTheFirst) {
    StartInTheEvent();
    ASSERT_TRUE(RunToPanel(PanelName::CongratulationsPanel));
    std::string record = Server.Line().Server.StoredObject("Event", "KingdomBoom").value();
    // The field is cut out together with its comma, which keeps the JSON well formed. The prize
    // must be paid without it.
    const std::string kingdom = "\"Kingdom\":1,";
    ASSERT_TRUE(record.contains(kingdom));
    Play("server set Event KingdomBoom " + record.erase(record.find(kingdom), kingdom.size()));
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(25);
    EXPECT_EQ(Stored("money"), lastMoney + prize);
}

TEST_F(KingdomBoom, StaysAwayFromTheLastKingdom) {
    // With a single row, the first kingdom is also the last. Finishing it leads nowhere, so the
    // game stays with the buildings and the event is not on.
    Server.Line().Server.SetTable("Main.KingdomsQueue",
                                  "Number,Name,ConfigAddress,MapConfigAddress,EventBarAddress\n"
                                  "1,Windmill Isle,kingdom/Kingdom1,kingdom/MapTile1,eventbar/Kingdom1\n");
    StartInTheEvent();
    Run(10);
    EXPECT_EQ(Mode(), GlobalState::LoadBuildMetaState) << "nothing comes after it";
    EXPECT_FALSE(IsOn());
}

TEST_F(KingdomBoom, StaysAwayFromWhoIsAboutToMoveToTheLastKingdom) {
    // After kingdom 1 the last one, number 3, is all that is left. The player still gets the prize
    // of the old run, which FinishJustBeforeTheNextRun checks, but the new run must not begin for
    // him.
    Server.Line().Server.SetTable("Main.KingdomsQueue",
                                  "Number,Name,ConfigAddress,MapConfigAddress,EventBarAddress\n"
                                  "1,Windmill Isle,kingdom/Kingdom1,kingdom/MapTile1,eventbar/Kingdom1\n"
                                  "3,Coral Bay,kingdom/Kingdom3,kingdom/MapTile3,eventbar/Kingdom3\n");
    FinishJustBeforeTheNextRun();
    EXPECT_FALSE(IsOn());
}

TEST_F(FinishedKingdom, CanBeSeenOnTheMapThoughItsColumnIsMisspelt) {
    // The fourth column is headed Map instead of MapConfigAddress, so nothing is found under the
    // usual name. The map must open all the same.
    Server.Line().Server.SetTable("Main.KingdomsQueue",
                                  "Number,Name,ConfigAddress,Map,EventBarAddress\n"
                                  "1,Windmill Isle,kingdom/Kingdom1,kingdom/MapTile1,eventbar/Kingdom1\n");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("mode ObserveMeta");
    EXPECT_TRUE(RunToPanel(PanelName::ObserveMetaGamePanel));
}

TEST_F(FinishedKingdom, CanBeSeenOnTheMap) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("mode ObserveMeta");
    ASSERT_TRUE(RunToPanel(PanelName::ObserveMetaGamePanel));
    Run(1);
    const auto height = [this] { return Game->Running().GetCamera()->GetTransform().Position().y; };
    const float start = height();
    Play("drag ObserveMetaGamePanel 0 -600 0.3");
    Run(1);
    EXPECT_GT(height(), start + 5);
    // The first drag takes back the 600 from above and the second pushes against the lower end. If
    // that surplus were stored, it would swallow the following 100 and the camera would not rise.
    Play("drag ObserveMetaGamePanel 0 600 0.3"); // beyond the end it stays, and comes back at once
    Play("drag ObserveMetaGamePanel 0 600 0.3");
    Run(1);
    const float lowest = height();
    Play("drag ObserveMetaGamePanel 0 -100 0.3");
    Run(1);
    EXPECT_GT(height(), lowest + 1);
    Play("tap ReturnButton");
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(FinishedKingdom, IsWholeOnTheMapOfAWideWindow) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    // A wide, low window leaves little height, which is what the checks below measure.
    Game->Running().GetCamera()->SetScreenSize({1366, 728});
    Play("mode ObserveMeta");
    ASSERT_TRUE(RunToPanel(PanelName::ObserveMetaGamePanel));
    Run(1);
    const Camera& camera = *Game->Running().GetCamera();
    const auto* kingdom = Game->Running().GetWorld().Root().GetInChildren<BuildingViewMonoComponent>();
    // Pictures that are not running are passed over. The others must lie between the lower edge,
    // 0, and the upper edge, 1; x plays no part and is given as 0.
    for (const auto* picture : kingdom->Holder().Children().front()->GetAllInChildren<SpriteRenderer>())
        if (picture->IsRunning()) {
            const Rect place = picture->Bounds();
            EXPECT_GT(camera.WorldToViewport({0, place.Min().y}).y, 0) << picture->Holder().Name();
            EXPECT_LT(camera.WorldToViewport({0, place.Max().y}).y, 1) << picture->Holder().Name();
        }
}

}
