#include "TableScreen.hpp"

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/SceneService.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

using namespace Features::BlackJack;
using namespace engine;

class TheDeck : public TableScreen {
protected:
    float Height() { return Object("DeckView").Find("Root/Pump")->GetTransform().LocalPosition().y; }
    std::size_t PopUps() {
        using SceneService = Boot::ISceneService<BlackJackGameSceneComponentsProvider>;
        return Table<SceneService>().GameSceneComponentsProvider().NextDeckNotifyRoot->Children().size();
    }
};

TEST_F(TheDeck, GivesWayToATapAndComesUpAgain) {
    Driver->Do("press Deck");
    Run(0.08);
    EXPECT_FLOAT_EQ(Height(), -0.3f);
    Driver->Do("release");
    Run(0.15);
    EXPECT_FLOAT_EQ(Height(), 0);
}

TEST_F(TheDeck, StaysDownWhileItDealsByItself) {
    Driver->Do("press Deck");
    Run(0.8);
    EXPECT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
    Driver->Do("release");
    Run(0.3);
    EXPECT_FLOAT_EQ(Height(), -0.3f);
    Tap("Deck");
    Run(0.5);
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
    EXPECT_FLOAT_EQ(Height(), 0);
}

TEST_F(TheDeck, DealsByItselfForAFingerThatComesAtAnyMomentOfAHandAndStays) {
    const auto& autoRoll = Table<IAutoRollService>().AutoRollEnabled();
    for (const double moment : {0.1, 2.0}) {
        SCOPED_TRACE(moment);
        Tap("Deck");
        Run(moment);
        Driver->Do("press Deck");
        EXPECT_FALSE(autoRoll.Value());
        Run(5);
        EXPECT_TRUE(autoRoll.Value());
        Driver->Do("release");
        Tap("Deck");
        Run(0.5);
        EXPECT_FALSE(autoRoll.Value());
        WaitForTap();
        Run(1);
    }
}

TEST_F(TheDeck, IsNoLongerHeldByAFingerThatHasLeftIt) {
    Driver->Do("drag Deck 600 600 1.2");
    Run(1);
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
}

TEST_F(TheDeck, IsNoLongerHeldOnceAWindowLiesOverIt) {
    Driver->Do("press Deck");
    Run(0.1);
    Get<Ui::ISinglePanelScenarioService>().OpenPanelWithoutInputCheck(Global::PanelName::BlackjackRulesPanel);
    Run(5);
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
}

TEST_F(TheDeck, StopsDealingByItselfForATapOnTheBet) {
    Driver->Do("press Deck");
    Run(0.8);
    Driver->Do("release");
    ASSERT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
    Tap("BetButton");
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
}

TEST_F(TheDeck, StopsDealingByItselfForATapBesideIt) {
    const auto tapBeside = [this] {
        auto& input = Get<Input>();
        input.Press(
            Game->GetCamera().WorldToScreen(Object("Deck").GetTransform().Position() + Vector3(-2.5f, 2, 0)));
        input.Release();
        Run(0.3);
        return Table<IAutoRollService>().AutoRollEnabled().Value();
    };
    Driver->Do("press Deck");
    Run(0.8);
    Driver->Do("release");
    ASSERT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
    EXPECT_FALSE(tapBeside());
    Run(10);
    const auto energy = WordsOf("EnergyText");
    EXPECT_FALSE(tapBeside());
    EXPECT_EQ(WordsOf("EnergyText"), energy);
}

TEST_F(TheDeck, TakesNoTapWhileTheCloudsClose) {
    Tap("BuildButton");
    Run(0.1);
    EXPECT_THAT(Driver->Run("tap Deck"), testing::HasSubstr("InputLockPanel"));
}

TEST_F(TheDeck, IsLeftForTheIslandWhenItsHandHasEnded) {
    const auto mode = [this] { return Get<Boot::IGameStateMachine>().CurrentState(); };
    Tap("Deck");
    Run(0.5);
    Tap("BuildButton");
    Run(0.5);
    EXPECT_EQ(mode(), Boot::GlobalState::LoadBlackJackState);
    Run(3.5);
    EXPECT_EQ(mode(), Boot::GlobalState::LoadBuildMetaState);
}

TEST_F(TheDeck, LetsABetThatIsTappedDuringAHandCountForTheNextOne) {
    const std::string bet = WordsOf("BetText");
    Tap("Deck");
    Run(1);
    Tap("BetButton");
    Run(0.2);
    EXPECT_EQ(WordsOf("BetText"), bet);
    WaitForTap();
    Run(0.1);
    EXPECT_NE(WordsOf("BetText"), bet);
}

TEST_F(TheDeck, CountsEveryTapOnTheBetDuringAHand) {
    std::vector<std::string> bets; // until the first comes again
    for (std::string bet = WordsOf("BetText"); bets.empty() || bet != bets[0]; bet = WordsOf("BetText")) {
        bets.push_back(bet);
        Tap("BetButton");
        Run(0.5);
    }
    ASSERT_GT(bets.size(), 2u);
    Tap("Deck");
    Run(1);
    Tap("BetButton");
    Tap("BetButton");
    WaitForTap();
    Run(0.1);
    EXPECT_EQ(WordsOf("BetText"), bets[2]);
}

TEST_F(TheDeck, KeepsTheBetOfAHandThatIsOnItsWay) {
    Line.DelaySeconds = 0.8;
    const std::string bet = WordsOf("BetText");
    Tap("Deck");
    Tap("BetButton");
    Run(2);
    EXPECT_EQ(WordsOf("BetText"), bet);
    WaitForTap();
    Run(0.1);
    EXPECT_NE(WordsOf("BetText"), bet);
}

TEST_F(TheDeck, AnnouncesBetsThatFollowEachOtherInOnePopUp) {
    Tap("BetButton");
    Run(0.5);
    Tap("BetButton");
    Run(0.5);
    EXPECT_EQ(PopUps(), 1u);
    EXPECT_EQ(WordsOf("BetPopUp"), WordsOf("BetText"));
    Run(0.65);
    EXPECT_EQ(PopUps(), 0u);
}

TEST_F(TheDeck, TellsWhatAHigherBetNeedsWhereThereIsNone) {
    SetEnergy(9);
    Tap("BetButton");
    EXPECT_EQ(WordsOf("BetPopUp"), "x2 at 10<sprite=icons/energy>");
    SetEnergy(10);
    Tap("BetButton");
    EXPECT_EQ(WordsOf("BetPopUp"), "x2");
}

TEST_F(TheDeck, KeepsANewPopUpWhileTheLastOneGoes) {
    Tap("BetButton");
    Run(0.75); // it has begun to shrink
    Tap("BetButton");
    EXPECT_EQ(PopUps(), 2u);
    Run(0.5);
    EXPECT_EQ(PopUps(), 1u);
    EXPECT_EQ(WordsOf("BetPopUp"), WordsOf("BetText"));
    Run(1);
    EXPECT_EQ(PopUps(), 0u);
}
