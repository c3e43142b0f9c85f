#include "features/minislot/SlotGame.hpp"
#include "features/minislot/panel/MiniSlotGamePanel.hpp"
#include "features/minislot/panel/MiniSlotSpinButtonViewMonoComponent.hpp"
#include "features/minislot/panel/MiniSlotViewMonoComponent.hpp"
#include "features/progression/achievements/AchievementsGameContentEntity.hpp"
#include "features/progression/achievements/AchievementsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"

using namespace Features::MiniSlot;
using testing::IsEmpty;

namespace {

class MiniSlotTests : public SlotGame {
protected:
    // Back to the table, where everything is given out.
    void LeaveSlot() {
        Play("tap ExitButton");
        GoToTheTable();
        ASSERT_TRUE(RunUntilPaid());
        Run(2);
    }
    void Restart() {
        Game->Restart(true);
        Log.Errors.clear(); // of what was cut off
        GoToTheTable();
        ASSERT_TRUE(RunUntilPaid());
        Run(2);
    }
    MiniSlotGamePanel& Panel() {
        return dynamic_cast<MiniSlotGamePanel&>(
            *Get<Ui::IPanelService>().GetPanel(Global::PanelName::MiniSlotGamePanel));
    }
    bool IsSpinGrey() { return Panel().SpinButton->Get<engine::Image>()->GetMaterial().EffectAmount > 0; }
};

TEST_F(MiniSlotTests, TellsHowToWinSwordsWithoutAny) {
    constexpr auto lesson = Presentation::StageId::MiniSlotCore;
    engine::Config<Presentation::TutorialConfig>::Change([](auto& config) {
        config.IsSkipTutorial = false;
        config.Stages = {lesson};
    });
    GoToTheTable();
    Play("until MiniSlotFoldButton 30");
    Run(1);
    Play("tap MiniSlotFoldButton");
    Play("until SwordsBubble 1");
    Play("mode MiniSlot");
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadMiniSlotState));
    Run(1);
    EXPECT_TRUE(IsSpinGrey());
    Play("tap SpinButton");
    Play("until SwordsBubble 1");
    Play("gone SwordsBubble 5");
    EXPECT_FALSE(Get<Presentation::ITutorialService>().GetTutorialStage(lesson).IsCompleted);
}

TEST_F(MiniSlotTests, SpinsOnceForAFingerThatSlips) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(60);
    EnterSlot();
    Play("drag SpinButton 40 0 0.2");
    Run(10);
    EXPECT_EQ(Swords(), 59);
}

TEST_F(MiniSlotTests, CostsOneBetForEachSpinWhateverMomentItIsKilledAt) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    constexpr int swords = 60;
    Start(swords);
    for (int moment = 0; moment < 12; ++moment) {
        EnterSlot();
        Play("tap SpinButton");
        Run(0.02 + 0.18 * moment);
        Restart();
        const int spins = Record().Spin;
        EXPECT_EQ(Swords(), swords - spins) << "killed at moment " << moment;
        EXPECT_EQ(Record().CurrentEnergyPlayer, spins < 2 ? spins : 3 * (spins - 1));
    }
    EXPECT_GE(Record().Spin, 10);
}

TEST_F(MiniSlotTests, SpinsOnceForTwoQuickTapsAsSoonAsItsButtonIsLit) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    constexpr int swords = 9;
    Start(swords);
    EnterSlot();
    const auto& view = Get<engine::World>().Root().GetInChildren<MiniSlotSpinButtonViewMonoComponent>();
    const auto isLit = [&view] { return view->Get<engine::Image>()->GetColor() == engine::Color::White(); };
    for (int spin = 1; spin <= swords; ++spin) {
        ASSERT_TRUE(Game->Running().Loop().RunUntil(isLit, 5));
        Play("tap SpinButton");
        EXPECT_EQ(Record().Spin, spin);
        EXPECT_FALSE(isLit());
        Play("tap SpinButton");
    }
    Run(5);
    EXPECT_EQ(Record().Spin, swords);
    EXPECT_EQ(Swords(), 0);
}

TEST_F(MiniSlotTests, CountsASpinForItsQuestThoughTheGameIsKilledWhileTheReelTurns) {
    using namespace Features::Progression;
    Server.Line().Server.SetTable("LocalEvents.Definition",
                                  "GameContentType,GameContentID,Context\nAchievements,First_week,");
    Server.Line().Server.SetTable(
        "Achievements.Quests",
        "AchievementsType,AchievementsID,Day,Quest,Goal,MedalReward,RewardType,RewardAmount\n"
        "Week,First_week,1,UseSpinSlot,60,1,Money,10");
    Start(10);
    for (int spin = 1; spin <= 3; ++spin) {
        EnterSlot();
        Play("tap SpinButton");
        Run(0.3 * spin);
        Restart();
        const auto& quests = Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
                                 .GetEntity<AchievementsGameContentEntity>()
                                 ->Container()
                                 .Get<AchievementsRuntimeService>()
                                 .Data.AchievementsDataByDay;
        EXPECT_EQ(quests.at(1).front()->CurrentProgress, spin);
    }
}

TEST_F(MiniSlotTests, NeverAsksAgainForABetThatIsPaid) {
    Start(5);
    EnterSlot();
    Play("tap SpinButton");
    Run(5);
    EXPECT_TRUE(HasPaidFor("Spin Activate"));
    Restart();
    EXPECT_FALSE(HasPaidFor("Spin Activate"));
}

TEST_F(MiniSlotTests, PaysWhatWasTakenOnceWhateverMomentItIsKilledAt) {
    Start(0);
    std::int64_t coins = Coins();
    for (int moment = 0; moment < 10; ++moment) {
        Record().CurrentMoneyPlayer = 700;
        Of<MiniSlotRuntimeDataService>().Save();
        Restart(); // its button leads only those there who find something to do
        EnterSlot();
        Play("tap TakeWinButton");
        Run(0.01 + 0.06 * moment);
        Restart();
        if (Record().CurrentMoneyPlayer > 0) { // it was killed before that was saved
            EnterSlot();
            Play("tap TakeWinButton");
            Run(1);
            Restart();
        }
        EXPECT_EQ(Coins(), coins += 700) << "killed at the machine, at moment " << moment;
        Record().MoneyReward = 700;
        Of<MiniSlotRuntimeDataService>().Save();
        Play("mode MiniSlot");
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadMiniSlotState));
        Run(1);
        Play("tap ExitButton");
        Run(0.01 + 0.12 * moment);
        Restart();
        EXPECT_EQ(Coins(), coins += 700) << "killed on the way out, at moment " << moment;
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(MiniSlotTests, PlaysTheBonusGameWithoutSwords) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n");
    Start(4);
    EnterSlot();
    for (int spin = 0; spin < 6; ++spin) {
        Play("tap SpinButton");
        Run(7);
    }
    EXPECT_TRUE(Record().IsBonusGame);
    EXPECT_EQ(Swords(), 0);
    EXPECT_EQ(Play("text Spins/Text"), "FREE");
    Restart();
    EnterSlot();
    Run(3);
    Play("tap SpinButton");
    Run(5);
    EXPECT_EQ(Record().CurrentMoneyPlayer, 1500 + 3 * 800);
    Play("gone TakeWinButton"); // a tap would throw the free spins away
    SetSymbols("false,Joker,100\n", "1,Coin,100\n");
    Restart();
    const std::int64_t coins = Coins();
    EnterSlot();
    Run(3);
    Play("tap SpinButton");
    Run(5);
    EXPECT_FALSE(Record().IsBonusGame);
    LeaveSlot();
    EXPECT_EQ(Coins(), coins + 3900);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(MiniSlotTests, PaysFreeSpinsForTheBetThatBeganThem) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n");
    Start(50);
    auto& bet = Of<MiniSlotMultiplySpinService>();
    bet.IncrementValue();
    bet.IncrementValue();
    Record().IsBonusGame = true;
    Of<MiniSlotRuntimeDataService>().Save();
    Get<Rewards::Wallet>().FoldCurrency.Sub(50, {"test"});
    Run(1);
    EnterSlot();
    EXPECT_EQ(bet.CurrentValue(), 5);
}

TEST_F(MiniSlotTests, AsksToTakeTheWinThatHoldsAHigherBetThanTheSwordsPay) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(50);
    auto& bet = Of<MiniSlotMultiplySpinService>();
    bet.IncrementValue();
    bet.IncrementValue();
    EnterSlot();
    Play("tap SpinButton");
    Run(5);
    Get<Rewards::Wallet>().FoldCurrency.Sub(43, {"test"});
    Run(1);
    EXPECT_FALSE(IsSpinGrey());
    Play("tap SpinButton");
    Run(0.1);
    EXPECT_TRUE(IsSpinGrey());
    EXPECT_NE(Panel().TakeWinButton->GetTransform().LocalScale(), engine::Vector3::One());
    Play("gone SwordsBubble 0.1");
    Run(1);
    Play("tap TakeWinButton");
    Run(2);
    Play("tap SpinButton");
    Run(5);
    EXPECT_EQ(Record().Spin, 2);
    EXPECT_LT(Swords(), 2);
}

TEST_F(MiniSlotTests, TellsWhyABetCantBeRaised) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(9);
    EnterSlot();
    Play("tap Console/Bet");
    EXPECT_EQ(Play("text BetPopUp/Root/Text"), "x2 at 10<sprite=icons/swords>");
    Get<Rewards::Wallet>().FoldCurrency.Add(41, {"test"});
    Play("tap Console/Bet");
    EXPECT_EQ(Play("text Bet/Text"), "x2");
    Play("tap SpinButton");
    Run(5);
    Play("tap Console/Bet");
    Play("until BetBubble 1");
    EXPECT_EQ(Play("text Bet/Text"), "x2");
}

TEST_F(MiniSlotTests, FreesTheBetOfWhoTakesHisWin) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n");
    Start(50);
    EnterSlot();
    Play("tap SpinButton");
    EXPECT_FALSE(Panel().TakeWinButton->CanBeTapped()) << "the reel turns";
    Run(4);
    Play("tap TakeWinButton");
    EXPECT_EQ(Record().MoneyReward, 100);
    Run(1);
    Play("tap Console/Bet");
    EXPECT_EQ(Play("text Bet/Text"), "x2");
}

TEST_F(MiniSlotTests, KeepsASavedBetUntilItIsChanged) {
    Start(50);
    Of<MiniSlotMultiplySpinService>().IncrementValue();
    Of<MiniSlotRuntimeDataService>().Save();
    Run(1);
    Server.Line().Server.SetTable("MiniSlot.Multipliers", "Threshold,Multiplier\n0,1\n10,3\n20,4");
    Game->Restart(false);
    GoToTheTable();
    EnterSlot();
    EXPECT_EQ(Play("text Bet/Text"), "x2");
    Play("tap Console/Bet");
    EXPECT_EQ(Play("text Bet/Text"), "x4");
}

// While the reel stops, he sees what comes. A second tap right after the first would cost him a spin.
TEST_F(MiniSlotTests, SpinsAgainForATapThatComesWhileTheReelStops) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(9);
    EnterSlot();
    Play("tap SpinButton");
    const auto& reel = *Get<engine::World>().Root().GetInChildren<MiniSlotViewMonoComponent>();
    ASSERT_FALSE(reel.IsEndInSight());
    ASSERT_TRUE(Game->Running().Loop().RunUntil([&] { return reel.IsEndInSight(); }, 5));
    Play("again");
    EXPECT_EQ(Record().Spin, 1);
    Run(0.5);
    EXPECT_EQ(Record().Spin, 1) << "he must see what the first has brought";
    Run(6);
    EXPECT_EQ(Record().Spin, 2);
    EXPECT_EQ(Play("text Caption/Auto"), "HOLD FOR AUTO");
}

TEST_F(MiniSlotTests, PlaysFreeSpinsFasterForWhoTapsOn) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n");
    Start(0);
    Record().CurrentMoneyPlayer = 1500;
    Record().MultiplierCoins = 4;
    Record().IsBonusGame = true;
    Of<MiniSlotRuntimeDataService>().Save();
    Restart();
    EnterSlot();
    Run(3);
    Play("tap SpinButton");
    for (int tap = 0; tap < 40; ++tap) {
        Run(0.27);
        Play("again");
    }
    EXPECT_GE(Record().Spin, 7);
}

TEST_F(MiniSlotTests, SpinsByItselfUntilTheSwordsAreGone) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(3);
    EnterSlot();
    Play("press SpinButton");
    Run(1);
    Play("release");
    Run(12);
    EXPECT_EQ(Swords(), 0);
    EXPECT_EQ(Play("text Caption/Auto"), "HOLD FOR AUTO");
    LeaveSlot();
    EXPECT_EQ(Record().CurrentEnergyPlayer, 6);
}

TEST_F(MiniSlotTests, TellsOnceThatAWinWaitsForWhoHasLeftIt) {
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(5);
    Record().EnergyReward = 1;
    EnterSlot();
    Play("tap SpinButton");
    Run(3);
    LeaveSlot();
    Play("until WinBubble 5"); // not beneath what was taken
    EXPECT_EQ(Record().CurrentEnergyPlayer, 1);
    EnterSlot();
    LeaveSlot();
    EXPECT_ANY_THROW(Play("until WinBubble 5"));
}

TEST_F(MiniSlotTests, ForgetsASpinThatTheServerRefuses) {
    Start(10);
    EnterSlot();
    Play("server wallet fold_currency 0"); // spent with another phone
    Play("tap SpinButton");
    Run(5);
    EXPECT_EQ(Record().CurrentMoneyPlayer + Record().CurrentEnergyPlayer, 0);
    EXPECT_EQ(Record().MultiplierCoins + Record().MultiplierEnergy, 0);
    EXPECT_EQ(Log.Errors.size(), 1);
    Log.Errors.clear();
    Play("tap ExitButton");
    GoToTheTable();
}

TEST_F(MiniSlotTests, LetsAPlayerGoOnWhenItsTimeIsOver) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n");
    Start(10);
    EnterSlot();
    const std::int64_t coins = Coins();
    Play("tap SpinButton");
    Run(0.5);
    Play("clock 2030-05-12 00:00:01");
    Run(4);
    Play("tap SpinButton");
    Run(5);
    EXPECT_EQ(Mode(), Boot::GlobalState::LoadMiniSlotState);
    EXPECT_EQ(Play("text CurrentCoins/Current"), "300 <sprite=icons/coin>");
    EXPECT_EQ(Play("text TimeLeft/Time"), "Last spins");
    LeaveSlot();
    EXPECT_FALSE(Event());
    Run(3);
    ASSERT_TRUE(RunUntilPaid());
    Run(2);
    EXPECT_EQ(Coins(), coins + 300) << "also what was not taken";
}

TEST_F(MiniSlotTests, TeachesTheFirstSpinAndHowToTakeAWin) {
    engine::Config<Presentation::TutorialConfig>::Change([](auto& config) {
        config.IsSkipTutorial = false;
        config.Stages = {Presentation::StageId::MiniSlotCore, Presentation::StageId::MiniSlotTakeWin};
    });
    SetSymbols("false,Energy,100\n", "1,Energy,1\n");
    Start(1);
    const auto isTaught = [this](Presentation::StageId stage) {
        return Get<Presentation::ITutorialService>().GetTutorialStage(stage).IsCompleted;
    };
    EnterSlot();
    Play("tap SpinButton");
    Run(4);
    EXPECT_TRUE(isTaught(Presentation::StageId::MiniSlotCore));
    EXPECT_ANY_THROW(Play("tap ExitButton")) << "it is dark";
    Play("tap TakeWinButton");
    Run(2);
    EXPECT_TRUE(isTaught(Presentation::StageId::MiniSlotTakeWin));
    EXPECT_EQ(Record().EnergyReward, 1);
    LeaveSlot();
}

TEST_F(MiniSlotTests, SpinsAllSwordsAwayWhenTheGamePlaysByItself) {
    engine::Config<Tools::GameSimulatorConfig>::Change([](auto& config) {
        config.StartEnergy = 5;
        config.SimulationsCount = 1;
        config.MiniSlotStrategyType = Tools::MiniSlotStrategyType::PlayWhenPointsExist;
    });
    Start(30);
    Play("setting debug_enabled 1");
    const auto simulation = Get<Tools::IGameSimulator>().Simulate();
    ASSERT_TRUE(Game->Running().Loop().RunUntil([&] { return simulation.IsFinished(); }, 120));
    EXPECT_GE(Record().Spin, 30);
}

}
