#include "kingdom/BuildingSite.hpp"

#include "engine/random/Random.hpp"
#include "features/kingdom/build/BuildMetaTutorialGameLoopState.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"

#include <fmt/format.h>

using namespace engine;
using namespace Features::Kingdom;
using Boot::GlobalState;

namespace {

TEST_F(BuildingSite, RaisesABuildingForItsPrice) {
    Start(40'000);
    Server.Line().ForgetCalls();
    Tap(0);
    Tap(0);
    EXPECT_TRUE(IsWorking());
    WaitForBuilders();
    EXPECT_THAT(Server.Line().TakeCalls(),
                testing::Not(testing::Contains(testing::HasSubstr("destroyer_id"))));
    EXPECT_EQ(Building(0).Level, 0);
    EXPECT_EQ(Stored("money"), 40'000 - 7'100);
    EXPECT_EQ(Stored("crown"), 2);
    EXPECT_EQ(Play("text BuildMetaGamePanel/Tray/Title"),
              "1. Windmill Isle <size=87%><color=#ffd23d>(2/25)</color></size>");
    Tap(0);
    Tap(1); // together
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 40'000 - 7'100 - 13'000 - 7'900);
    Play("tap HomeButton");
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(BuildingSite, TakesNoPriceThatStoodThereTooBrieflyToBeRead) {
    Start(1'000'000);
    const std::string second = Foundation::TextToLettersConverter::FormatValue(Building(0).Prices[1]);
    Tap(0);
    Run(0.1);
    EXPECT_EQ(Play("text Price/Text#1"), second) << "he can read it while they build";
    std::vector<int> levels; // for each twentieth of a second in which he taps on
    for (int moment = 0; moment < 40; ++moment) {
        Tap(0);
        Run(0.05);
        levels.push_back(Building(0).Level);
    }
    const auto secondsOn = [&levels](int level) { return 0.05 * double(std::ranges::count(levels, level)); };
    EXPECT_THAT(0.1 + secondsOn(0), testing::AllOf(testing::Ge(0.6), testing::Le(0.7)));
    EXPECT_THAT(secondsOn(1), testing::AllOf(testing::Ge(0.55), testing::Le(0.7)));
}

TEST_F(BuildingSite, CountsWhatCanBeBuiltWithTheNewPrices) {
    Start(14'600);
    Tap(0);
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 7'500);
    EXPECT_EQ(Get<IUpgradeStorage>().AvailableUpgrades().Value(), 0) << "its next level costs 13,000";
}

TEST_F(BuildingSite, LetsThePlayerGoHomeWhileItsBuildersWork) {
    Start(100'000);
    Server.Line().DelaySeconds = 0.2;
    for (int visit = 0; visit < 5; ++visit) {
        const int level = Building(visit).Level;
        Tap(visit);
        Run(0.1 * visit);
        Play("tap HomeButton");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState)) << visit;
        Run(2);
        EXPECT_EQ(Building(visit).Level, level + 1);
        EXPECT_EQ(Play("text Crowns/CrownText"), std::to_string(Stored("crown")));
        GoThere();
    }
    EXPECT_FALSE(Log.Has("Task exception"));
}

TEST_F(BuildingSite, PaysOnceForAStepThatIsUnderWayWhenThePlayerComesBack) {
    Start(100'000);
    Server.Line().DelaySeconds = 6;
    Tap(0);
    LeaveByTheMenu(1);
    GoThere();
    Tap(0);
    Run(15);
    EXPECT_EQ(Building(0).Level, 0);
    EXPECT_EQ(Stored("money"), 100'000 - 7'100);
    EXPECT_EQ(Stored("crown"), 2);
}

// While he is away, while the site opens, and while he looks at it.
TEST_F(BuildingSite, ShowsAStepInWhateverVisitItIsAnswered) {
    Start(1'000'000);
    for (int moment = 0; moment < 12; ++moment) {
        const int building = moment % 4, level = Building(building).Level;
        Server.Line().DelaySeconds = 4;
        Tap(building);
        LeaveByTheMenu(0.4 * moment);
        GoThere();
        EXPECT_EQ(Model(building).TargetElement->Button->CanBeTapped(), ShownLevel(building) > level);
        Server.Line().DelaySeconds = 0;
        Run(6);
        EXPECT_EQ(ShownLevel(building), level + 1) << moment;
        EXPECT_TRUE(IsPriceRight(building)) << moment;
    }
    Server.Line().DelaySeconds = 4;
    Tap(0);
    LeaveByTheMenu(6);
    EXPECT_EQ(Play("text Crowns/CrownText"), std::to_string(Stored("crown")));
}

TEST_F(BuildingSite, ShowsAnAttackThatIsAnsweredThere) {
    Start(1'000'000);
    Server.Line().DelaySeconds = 4;
    Play("bots Attack"); // the only building that stands
    Run(5);
    ASSERT_TRUE(Building(3).IsBroken);
    EXPECT_EQ(ShownLevel(3), -1);
    EXPECT_TRUE(IsPriceRight(3));
    Tap(3);
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 1'000'000 - 10'000 / 2);
}

TEST_F(BuildingSite, ShowsAnAttackOnABuildingThatIsBeingBuilt) {
    Start(10'000'000);
    for (int moment = 0; moment < 12; ++moment) {
        Server.Line().DelaySeconds = 0.1 * (moment % 6);
        if (moment < 6)
            Tap(3); // the only building that stands
        Play("bots Attack");
        if (moment >= 6)
            Tap(3);
        WaitForBuilders();
        Run(2);
        EXPECT_EQ(ShownLevel(3), Building(3).Level) << moment;
        EXPECT_TRUE(IsPriceRight(3)) << moment;
        EXPECT_THAT(Play("text BuildMetaGamePanel/Tray/Title"),
                    testing::HasSubstr(fmt::format("({}/25)", Building(3).Level + 1)))
            << moment;
    }
}

TEST_F(BuildingSite, LetsThePlayerChangeHisMindAboutGoingHome) {
    Start(100'000);
    Tap(0);
    Play("tap HomeButton");
    Run(0.1);
    Tap(1); // he builds on
    WaitForBuilders();
    Run(3);
    EXPECT_EQ(Mode(), GlobalState::LoadBuildMetaState);
    EXPECT_EQ(Building(1).Level, 0);

    Tap(2);
    Play("tap HomeButton");
    Play("panel ShopPanel");
    WaitForBuilders();
    Run(3);
    EXPECT_EQ(Mode(), GlobalState::LoadBuildMetaState);
    Play("tap ShopPanel/Window/CloseButton");
    Run(3);
    EXPECT_EQ(Mode(), GlobalState::LoadBuildMetaState) << "he went to the shop instead";

    Tap(3);
    Play("tap HomeButton");
    Run(0.1);
    EXPECT_ANY_THROW(Play("tap TargetElement#4")) << "it is being built";
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(BuildingSite, MayBeLeftThroughTheMenuWhileItsBuildersWork) {
    Start(40'000);
    for (int moment = 1; moment < 8; ++moment) {
        Tap(moment % 5);
        Run(0.1 * moment);
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBlackJackState);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        GoThere();
    }
    EXPECT_FALSE(Log.Has("Task exception"));
}

TEST_F(BuildingSite, SendsEnergyToTheMenuSinceItHasNoCounterForIt) {
    Start(0);
    Play("give Energy=5");
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_FALSE(Log.Has("Cant find position"));
}

TEST_F(BuildingSite, OffersAsManyCoinsAsAreMissing) {
    StartWithShop(0);
    using enum Global::PanelName;
    for (const auto& [building, window] :
         {std::pair(0, BuildMetaMoneyForProductPanel), std::pair(2, ShopPanel)}) {
        Tap(building);
        Run(2);
        EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(window)) << Building(building).PriceForNextStep();
        Play("tap CloseButton");
        Run(1);
    }
}

TEST_F(BuildingSite, OffersNoCoinsToWhoTapsTwice) {
    StartWithShop(13'000);
    const auto isOffered = [this] {
        return Get<Ui::IPanelService>().IsOpen(Global::PanelName::BuildMetaMoneyForProductPanel);
    };
    Tap(0);
    Run(0.8);
    Tap(0);
    Run(3);
    EXPECT_FALSE(isOffered());
    Tap(0);
    Run(2);
    EXPECT_TRUE(isOffered());
}

TEST_F(BuildingSite, RaisesOneBuildingWhenTheCoinsSufficeForOne) {
    Start(8'000);
    Server.Line().DelaySeconds = 2;
    Server.Line().TakeCalls();
    Tap(0);
    Run(0.2);
    Tap(1);
    WaitForBuilders();
    Server.Line().DelaySeconds = 0;
    const auto isPayment = [](const std::string& call) { return call.starts_with("batch_update"); };
    EXPECT_EQ(std::ranges::count_if(Server.Line().TakeCalls(), isPayment), 1) << "the other one never began";
    EXPECT_EQ(Building(0).Level, 0);
    EXPECT_EQ(Building(1).Level, -1);
    EXPECT_EQ(Stored("money"), 900);
    EXPECT_EQ(Stored("crown"), 2);
}

TEST_F(BuildingSite, BringsTheOldBuildingBackWhenItsPaymentIsRefused) {
    Start(10'000);
    Server.Line().Refuse("batch_update", 1);
    Tap(0);
    WaitForBuilders();
    EXPECT_EQ(Building(0).Level, -1);
    EXPECT_EQ(Stored("money"), 10'000);
    Tap(0);
    WaitForBuilders();
    EXPECT_EQ(Building(0).Level, 0);
}

TEST_F(BuildingSite, LeavesTheRuinAsItWasWhenItsRepairIsRefused) {
    Start(20'000);
    Get<IUpgradeStorage>().Broke(3, "Ann");
    Play("tap HomeButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    GoThere();
    const Vector3 size = Picture(3).GetTransform().WorldScale();
    Server.Line().Refuse("batch_update", 1);
    Tap(3);
    WaitForBuilders();
    Run(1);
    EXPECT_TRUE(Building(3).IsBroken);
    EXPECT_EQ(Picture(3).GetTransform().WorldScale(), size);
}

// The old picture shrinks away just then.
TEST_F(BuildingSite, ShowsWhatWasBuiltWhenAFrameTakesLong) {
    Start(10'000'000);
    for (int building = 0; building < 4; ++building) {
        Tap(building);
        WaitForBuilders();
    }
    for (int moment = 0; moment < 12; ++moment) {
        Tap(moment % 4);
        Run(0.24 + 0.01 * moment);
        Game->Running().Loop().RunFrame(0.08);
        WaitForBuilders();
        EXPECT_TRUE(Picture(moment % 4).Holder().IsActiveItself()) << moment;
    }
}

TEST_F(BuildingSite, TakesThePriceThatWasSeenThoughItsDiscountEndsMeanwhile) {
    Start(100'000);
    Server.Line().DelaySeconds = 0.5;
    auto& buildings = Get<IUpgradeStorage>().Data();
    buildings.Building(1).PriceMultiplier = 0.5f;
    Tap(0);
    Tap(1);
    buildings.Building(1).PriceMultiplier = 1;
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 100'000 - 7'100 - 7'900 / 2);
}

TEST_F(BuildingSite, IsCheaperWhileABuildersRushThatWasBoughtThereRuns) {
    Start(100'000);
    Play("booster BuildersRush Usual");
    Run(1);
    Tap(0);
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 100'000 - 7'100 * 8 / 10);

    Play("press TargetElement#2");
    EndBuildersRush();
    Run(0.1);
    Play("release");
    WaitForBuilders();
    EXPECT_EQ(Building(1).Level, -1) << "the price has risen under his finger";
    Run(1);
    Play("tap TargetElement#2");
    WaitForBuilders();
    EXPECT_EQ(Stored("money"), 100'000 - 7'100 * 8 / 10 - 7'900);
}

TEST_F(BuildingSite, ShowsThePriceThatIsPaidWhenADiscountEndsDuringAStep) {
    Start(1'000'000);
    for (int moment = 0; moment < 12; ++moment) {
        Play("booster BuildersRush Usual");
        Run(1);
        Tap(moment % 4);
        Run(0.3 + 0.05 * moment);
        EndBuildersRush();
        WaitForBuilders();
        Run(1);
        EXPECT_TRUE(IsPriceRight(moment % 4)) << moment;
        EXPECT_EQ(Building(moment % 4).PriceMultiplier, 1);
    }
}

TEST_F(BuildingSite, RepairsForHalfThePrice) {
    Start(20'000);
    Get<IUpgradeStorage>().Broke(3, "Ann");
    Play("tap HomeButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    GoThere();
    Tap(3);
    WaitForBuilders();
    EXPECT_EQ(std::tuple(Building(3).Level, Building(3).IsBroken, Building(3).DestroyerId),
              std::tuple(0, false, std::nullopt));
    EXPECT_EQ(Stored("money"), 20'000 - 10'000 / 2);
}

// Whatever ends the game, and whenever: what was paid stands, what stands was paid.
TEST_F(BuildingSite, KeepsCoinsCrownsAndBuildingsTogether) {
    Start(10'000'000);
    Server.Line().DelaySeconds = 0.1;
    Random chance{1};
    int risen = 0;
    for (int visit = 0; visit < 14; ++visit) {
        const auto isRepair = visit % 5 == 4;
        const int first = chance.Integer(0, 5), second = chance.Integer(0, 5);
        if (isRepair && Building(first).Level >= 0)
            Get<IUpgradeStorage>().Broke(first, "Ann");
        Run(1);
        const std::int64_t money = Stored("money"), crowns = Stored("crown");
        const BiomeData before = Get<IUpgradeStorage>().Data();
        Tap(first);
        Tap(second);
        Run(chance.Fraction() * 0.8);
        Server.Line().IsDown = visit % 4 == 1;
        if (visit % 4 == 2)
            Server.Line().LoseAnswers(1);
        Run(chance.Fraction() * 0.3);
        Game->Restart(true);
        Server.Line().IsDown = false;
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        ASSERT_EQ(Get<IUpgradeStorage>().Data().BiomeId, before.BiomeId); // or nothing could be compared
        std::int64_t price = 0;
        int steps = 0;
        for (BiomeElementUpgradeData building : before.ElementUpgradeData)
            if (Building(building.Index).Level > building.Level) {
                EXPECT_EQ(Building(building.Index).Level, building.Level + 1);
                EXPECT_FALSE(Building(building.Index).IsBroken);
                price += building.PriceForNextStep();
                ++steps;
            }
        ASSERT_EQ(money - Stored("money"), price) << visit;
        ASSERT_EQ(Stored("crown") - crowns, steps) << visit;
        risen += steps;
        GoThere();
        ASSERT_FALSE(HasFatalFailure());
    }
    EXPECT_GT(risen, 10);
}

TEST_F(BuildingSite, KeepsAStepAndAnAttackThatCrossWithAllThatTellsOfThem) {
    using Features::Raids::BotsAttackType;
    Start(10'000'000);
    const auto countAttacks = [this] {
        return std::ranges::count(Get<Features::Raids::IBotsNewsService>().BotsNewsData(),
                                  BotsAttackType::Attack, &Features::Raids::BotsNewsData::AttackType);
    };
    int steps = 0;
    for (int moment = 0; moment < 20; ++moment) {
        if (Building(3).Level < 0) { // the only building that stands
            Tap(3);
            WaitForBuilders();
        }
        const std::int64_t money = Stored("money"), price = Building(3).PriceForNextStep();
        const std::int64_t level = Building(3).Level, attacks = countAttacks();
        Server.Line().DelaySeconds = 0.5;
        if (moment % 2)
            Play("bots Attack");
        Tap(3);
        Run(0.3);
        if (moment % 2 == 0)
            Play("bots Attack");
        Run(0.1 * moment);
        Game->Restart(true);
        Server.Line().DelaySeconds = 0;
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        const std::int64_t risen = Building(3).Level - level + countAttacks() - attacks;
        EXPECT_EQ(money - Stored("money"), risen * price) << moment;
        EXPECT_EQ(Stored("crown"), Get<IUpgradeStorage>().CurrentUpgradesCount().Value()) << moment;
        steps += int(risen);
        GoThere();
        ASSERT_FALSE(HasFatalFailure());
    }
    EXPECT_GT(steps, 5);
    EXPECT_GT(countAttacks(), 5);
}

TEST_F(BuildingSite, KeepsAStepDuringWhichAnotherBuildingIsSaved) {
    Start(10'000);
    Server.Line().DelaySeconds = 1;
    Tap(0);
    Run(0.8);
    Get<IUpgradeStorage>().Broke(3, "Ann"); // as the server tells of a raid
    Run(5);
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Building(0).Level, 0);
    EXPECT_TRUE(Building(3).IsBroken);
}

class FirstVisit : public BuildingSite {
protected:
    FirstVisit() {
        Config<Presentation::TutorialConfig>::Change([](auto& config) {
            config.Stages.insert(config.Stages.begin(), Presentation::StageId::BuildMeta);
        });
        Game->Restart(true);
    }
};

TEST_F(FirstVisit, LeadsFromABuildingToTheTable) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBuildMetaTutorialState));
    Run(2);
    const auto isShown = [this](const std::string& name) {
        return Play("tree").find(name) != std::string::npos;
    };
    EXPECT_FALSE(isShown("HomeButton"));
    EXPECT_FALSE(isShown("MenuButton"));
    EXPECT_TRUE(isShown("TutorialHand"));
    Tap(3);
    Run(3);
    EXPECT_EQ(Building(3).Level, 1);
    EXPECT_TRUE(isShown("TutorialHand"));
    Play("tap HomeButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(1);
    EXPECT_FALSE(isShown("MenuButton")) << "the deck is all that he needs now";
    for (int hand = 0; hand < 2; ++hand) {
        Play("tap DeckView");
        Run(5);
    }
    EXPECT_TRUE(isShown("MenuButton"));
    Game->Restart(false);
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
}

TEST_F(FirstVisit, CanBeginAnew) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBuildMetaTutorialState));
    Run(2);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBuildMetaTutorialState); // as after a move
    Run(5);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::CommonPanel));
    EXPECT_FALSE(Log.Has("You are opening panel that already exist: CommonPanel"));
    Tap(3);
    Run(3);
    EXPECT_EQ(Building(3).Level, 1);
}

}
