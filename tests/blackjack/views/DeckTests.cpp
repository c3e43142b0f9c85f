/*
 * Presses, holds and taps the deck and the bet button at many moments of a hand, and checks
 * automatic dealing, energy, money, bets and pop-ups. DealNext fixes the cards of the coming hand,
 * so it has to run before the tap or hold that deals them. Several tests repeat one scenario in a
 * loop on the same table, so each round must leave the deck at rest with automatic dealing off.
 * Stored energy serves as the witness that a hand was or was not dealt.
 */
#include "TableScreen.hpp"

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/SceneService.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IWonGameService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/views/scene/BlackJackGameSceneComponentsProvider.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

using namespace Features::BlackJack;
using namespace engine;

class TheDeck : public TableScreen {
protected:
    using Hand = std::vector<CardData>;
    // 7, 10 and 6 make 23, which is over 21.
    const Hand Lost{{.CardId = 107, .CardValue = {7, 0}},
                    {.CardId = 113, .CardValue = {10, 0}},
                    {.CardId = 206, .CardValue = {6, 0}}};
    const Hand Twenty{{.CardId = 112, .CardValue = {10, 0}}, {.CardId = 210, .CardValue = {10, 0}}};
    const Hand TwoJacks{{.CardId = 111, .CardValue = {10, 0}}, {.CardId = 211, .CardValue = {10, 0}}};

    void DealNext(const Hand& hand) {
        Table<Markov::BlackJackMarkovProcessData>().Result = UniqueResultType::Jacks;
        // The cards are replaced only where some are already waiting; an empty list stays empty.
        if (auto& cards = Table<CardsToDraw>().Cards; !cards.empty())
            cards = hand;
    }
    SpriteRenderer& Ring() {
        return *Object("DeckView")
                    .Find("Root/Pump/AutoRollPump/Breath/Deck/Top/HoldRing")
                    ->Get<SpriteRenderer>();
    }
    // The height is local to the deck's root: 0 at rest and -0.3 while pressed down.
    float Height() { return Object("DeckView").Find("Root/Pump")->GetTransform().LocalPosition().y; }
    // A pop-up counts until its object is gone, so one that is still shrinking is included.
    std::size_t PopUps() {
        using SceneService = Boot::ISceneService<BlackJackGameSceneComponentsProvider>;
        return Table<SceneService>().GameSceneComponentsProvider().NextDeckNotifyRoot->Children().size();
    }
};

TEST_F(TheDeck, GivesWayToATapAndComesUpAgain) {
    Driver->Do("press Deck");
    // A press this short stays a tap; the tests that want automatic dealing hold for 0.7 seconds
    // or more.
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

TEST_F(TheDeck, DealsByItselfForAHoldAtAnyMomentOfAHand) {
    const auto& autoRoll = Table<IAutoRollService>().AutoRollEnabled();
    // The hold begins 0.1, 0.5, 0.9 seconds and so on after the tap, up to 2.1, to meet the hand
    // in its different stages.
    for (double moment = 0.1; moment < 2.2; moment += 0.4) {
        SCOPED_TRACE(moment);
        DealNext(Lost);
        Tap("Deck");
        Run(moment);
        Driver->Do("press Deck");
        Run(0.3);
        // After 0.3 seconds the ring is partly drawn; after 0.7 in all, the hold has to count.
        EXPECT_GT(Ring().GetMaterial().Arc, 60);
        Run(0.4);
        EXPECT_TRUE(autoRoll.Value());
        Driver->Do("release");
        // This tap ends the automatic dealing that the hold began, so that the next round starts
        // from a resting deck.
        Tap("Deck");
        WaitForTap();
        Run(1);
    }
}

TEST_F(TheDeck, DealsNothingAfterATapThatStopsItJustBeforeTheNextHand) {
    const auto holdDeck = [this] {
        DealNext(Lost);
        Driver->Do("press Deck");
        Run(0.8);
        Driver->Do("release");
    };
    holdDeck();
    const std::int64_t energy = Stored("energy");
    int frames = 0;
    // The wait for the next hand is measured in frames instead of being written down, so the test
    // keeps aiming at the right moment if the pace of a hand changes.
    for (; Stored("energy") == energy; ++frames)
        Loop().RunFrame();
    Tap("Deck");
    WaitForTap();
    Run(1);
    for (int early = 1; early < 10; ++early) {
        holdDeck();
        const std::int64_t left = Stored("energy");
        // If the next hand came after 100 frames, early = 3 puts the tap at frame 97. Energy is
        // read after the hold, so a hand that slips through shows up as a change within the four
        // seconds that follow.
        Run((frames - early) * FrameLoop::UsualFrame);
        Tap("Deck");
        Run(4);
        EXPECT_EQ(Stored("energy"), left) << early << " frames before";
    }
}

TEST_F(TheDeck, StaysStoppedByATapWhileARaidBegins) {
    const auto mode = [this] { return Get<Boot::IGameStateMachine>().CurrentState(); };
    for (double moment = 0.1; moment < 1.9; moment += 0.2) {
        SCOPED_TRACE(moment);
        DealNext(TwoJacks);
        Driver->Do("press Deck");
        Run(0.7);
        Driver->Do("release");
        ASSERT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
        Run(moment);
        Driver->Do("again"); // the deck may be covered
        // The tap must not call off the raid: the two jacks already dealt still lead to the
        // attack, and only then is the return to the table checked.
        WaitUntil([&] { return mode() == Boot::GlobalState::LoadBiomeAttack; });
        Run(3);
        Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
        WaitForTap();
        EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
        Run(1);
    }
}

TEST_F(TheDeck, IsNotHeldWithoutEnergy) {
    const auto& autoRoll = Table<IAutoRollService>().AutoRollEnabled();
    for (const double moment : {1.0, 2.0, 6.0}) { // during the last hand, as it ends, and long after it
        SCOPED_TRACE(moment);
        SetEnergy(1);
        DealNext(Lost);
        Tap("Deck");
        Run(moment);
        Driver->Do("press Deck");
        Run(1);
        Driver->Do("release");
        Run(5);
        EXPECT_FALSE(autoRoll.Value());
        // The single point went into the first hand. With new energy a hold that was still
        // remembered would deal, so the 5 points have to stay untouched.
        SetEnergy(5);
        Run(5);
        EXPECT_EQ(Stored("energy"), 5);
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
    // The window opens 0.1 seconds into the press and no release follows, so the finger is still
    // down during the five seconds below.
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
        // A point next to the deck has no object name to tap, so the place is worked out from the
        // deck's position and sent to the input directly.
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
    // The hand in progress gets time to end, so that the second tap meets a resting table, where
    // it must not start a hand either.
    Run(10);
    const auto energy = WordsOf("EnergyText");
    EXPECT_FALSE(tapBeside());
    EXPECT_EQ(WordsOf("EnergyText"), energy);
}

TEST_F(TheDeck, TakesNoTapWhileTheCloudsClose) {
    Tap("BuildButton");
    Run(0.1);
    // The driver's answer is read here, since the expected outcome is that it names the panel
    // lying over the deck.
    EXPECT_THAT(Driver->Run("tap Deck"), testing::HasSubstr("InputLockPanel"));
}

TEST_F(TheDeck, IsLeftForTheIslandWhenItsHandHasEnded) {
    const auto mode = [this] { return Get<Boot::IGameStateMachine>().CurrentState(); };
    Tap("Deck");
    Run(0.5);
    Tap("BuildButton");
    Run(0.5);
    // Half a second after the tap the hand is still running, so the mode may not have changed yet;
    // the request is kept until the hand is over.
    EXPECT_EQ(mode(), Boot::GlobalState::LoadBlackJackState);
    EXPECT_LT(Object("BuildButton").GetTransform().LocalScale().x, 1) << "it stays pressed";
    Run(3.5);
    EXPECT_EQ(mode(), Boot::GlobalState::LoadBuildMetaState);
}

TEST_F(TheDeck, ShowsTheNextBetWithEachTapAndPaysTheHandAtItsOwn) {
    for (const double delay : {0.0, 0.8})
        for (double moment = 0; moment < 2.5; moment += 0.3) {
            SCOPED_TRACE(testing::Message() << moment << " on a line that takes " << delay);
            SetEnergy(100); // which offers x1, x2, x3 and x5
            Get<INextDeckStorage>().SetBetForSimulator(2);
            const std::int64_t money = Stored("money");
            DealNext(Twenty);
            // The delay is set before the tap, so that the bet taps below can also fall while the
            // hand is still waiting for its answer.
            Line.DelaySeconds = delay;
            Tap("Deck");
            Run(moment);
            for (const char* next : {"x3", "x5"}) {
                Tap("BetButton");
                EXPECT_EQ(WordsOf("BetText"), next);
                EXPECT_EQ(PopUps(), 1u);
            }
            WaitForTap();
            Line.DelaySeconds = 0;
            Run(2);
            // The hand was dealt at x2, so it costs 100 - 2 and pays twice 1500, although x5 has
            // been chosen since. The hand after it costs 5.
            EXPECT_EQ(Stored("energy"), 98);
            EXPECT_EQ(Stored("money"), money + 2 * 1500);
            DealNext(Lost);
            Tap("Deck");
            EXPECT_EQ(Stored("energy"), 98 - 5);
            WaitForTap();
        }
}

TEST_F(TheDeck, TakesTheBetOfItsHandIntoARaid) {
    SetEnergy(100);
    DealNext(TwoJacks);
    Tap("Deck");
    Run(1);
    Tap("BetButton");
    Tap("BetButton");
    WaitUntil(
        [&] { return Get<Boot::IGameStateMachine>().CurrentState() == Boot::GlobalState::LoadBiomeAttack; });
    Run(3);
    // The raid keeps the x1 that was in force at the deal. The two taps made during the hand show
    // only later, when the next hand takes 3 from the 99 left.
    EXPECT_EQ(Table<IWonGameService>().VisitBet(), 1);
    Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadDefaultState);
    WaitForTap();
    EXPECT_EQ(WordsOf("BetText"), "x3");
    DealNext(Lost);
    Tap("Deck");
    EXPECT_EQ(Stored("energy"), 99 - 3);
}

TEST_F(TheDeck, LowersABetThatItsHandHasMadeTooHigh) {
    SetEnergy(10);
    Get<INextDeckStorage>().SetBetForSimulator(2);
    DealNext(Lost);
    Line.DelaySeconds = 0.5;
    Tap("Deck");
    // The energy drops while the answer is still under way, so x2 is no longer affordable when the
    // hand ends.
    SetEnergy(1);
    WaitForTap();
    EXPECT_EQ(WordsOf("BetText"), "x1");
}

TEST_F(TheDeck, AnnouncesBetsThatFollowEachOtherInOnePopUp) {
    Tap("BetButton");
    Run(0.5);
    Tap("BetButton");
    Run(0.5);
    EXPECT_EQ(PopUps(), 1u);
    EXPECT_EQ(WordsOf("BetPopUp"), WordsOf("BetText"));
    // The second tap renewed the pop-up's time: it was still there a second after the first tap
    // and goes 1.15 seconds after the second.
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
    // Unlike a tap after 0.5 seconds, one that comes now finds a pop-up already leaving, so a
    // second is made and the old one must not take it along.
    Run(0.75); // it has begun to shrink
    Tap("BetButton");
    EXPECT_EQ(PopUps(), 2u);
    Run(0.5);
    EXPECT_EQ(PopUps(), 1u);
    EXPECT_EQ(WordsOf("BetPopUp"), WordsOf("BetText"));
    Run(1);
    EXPECT_EQ(PopUps(), 0u);
}
