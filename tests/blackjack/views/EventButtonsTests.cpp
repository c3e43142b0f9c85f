/*
 * Adds and removes event buttons while hands, windows and other modes come and go, and checks that
 * each button appears, survives a reopened screen and leaves with its owner. The handle from
 * AddEventButton owns the button: dropping it or passing it to RemoveEventButton ends the button.
 * The screen's objects are made anew when the panel reopens, so actors and panel roots have to be
 * fetched again after Reopen, while the handle stays valid.
 */
#include "TableScreen.hpp"

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/blackjack/IBlackJackEventButtons.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace Features::BlackJack;
using namespace engine;
using namespace std::chrono_literals;
using Features::GlobalEvents::ContentType;
using Global::PanelName;
using testing::ElementsAre;

// Timed content asks for its buttons from outside the table.
class TimedContent : public TableScreen {
protected:
    TimedContent() {
        // The result is not needed; the call makes sure that the service has been asked for before
        // the 0.1 seconds pass.
        Buttons();
        Run(0.1); // what comes from now on is new to the player
    }
    IBlackJackEventButtons& Buttons() { return Get<IBlackJackEventButtons>(); }
    IBlackJackGamePanel& Panel() { return *Get<Ui::IPanelService>().GetOpenedPanel<IBlackJackGamePanel>(); }
    std::size_t CountIn(SceneObject& root) { return root.Children().size(); }
    // The table's screen is closed while a mode is played.
    void Close() {
        Get<Ui::IPanelService>().HidePanelForce(PanelName::BlackjackGamePanel);
        Run(0.1);
    }
    void Open() {
        Get<Ui::IPanelService>().OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(
            PanelName::BlackjackGamePanel);
        Run(0.5);
    }
    // This takes 0.6 seconds in all, which counts towards any motion that is under way.
    void Reopen() {
        Close();
        Open();
    }
    void OpenWindow() {
        Tap("RulesButton");
        Run(0.5);
    }
    // The scale is that of the Body child: 0 while the button is kept hidden and 1 once it has
    // fully appeared.
    static float ScaleOf(const EventButton& button) {
        return button->Actor()->Holder().Find("Body")->GetTransform().LocalScale().x;
    }
};

TEST_F(TimedContent, HasItsButtonUntilItsOwnerGoes) {
    SceneObject& column = Panel().DynamicButtonsRootRight();
    const std::size_t others = CountIn(column);
    {
        const EventButton button = Buttons().AddEventButton({.ContentType = ContentType::Tournament});
        EXPECT_EQ(CountIn(column), others + 1);
    }
    Run(0.1);
    EXPECT_EQ(CountIn(column), others);
    // Reopening also shows that the service has forgotten the button, as a remembered one would be
    // built again here.
    Reopen();
    EXPECT_EQ(CountIn(Panel().DynamicButtonsRootRight()), others);
}

TEST_F(TimedContent, FindsItsButtonAsItWasWhenTheScreenOpensAgain) {
    int spawned = 0;
    const EventButton button =
        Buttons().AddEventButton({.ContentType = ContentType::Tournament,
                                  .EndDate = Foundation::CurrentTime::Now() + 49h + 30min,
                                  .Spawned = [&](Foundation::Actor&) { ++spawned; }});
    button->SetMark("3");
    Reopen();
    // Spawned runs once for each object built: on adding the button and again when the screen
    // opens anew.
    EXPECT_EQ(spawned, 2);
    SceneObject& shown = button->Actor()->Holder();
    EXPECT_EQ(shown.Find("Body/Mark/Count")->Get<Text>()->GetText(), "3");
    EXPECT_EQ(shown.Find("Body/Countdown/Time")->Get<Text>()->GetText(), "2d 1h");
}

TEST_F(TimedContent, BringsItsButtonWhateverGoesOnAsItBegins) {
    const auto nothing = [] {};
    // Each row has a name, a step taken before the buttons are added, and a step taken 0.05
    // seconds after, while they may still be appearing.
    const std::vector<std::tuple<const char*, std::function<void()>, std::function<void()>>> moments{
        {"rest", nothing, nothing},
        {"a hand", [this] { TapDeck(); }, nothing},
        {"a window", [this] { OpenWindow(); }, [this] { Tap("CloseButton"); }},
        {"a window that opens as it comes", nothing, [this] { OpenWindow(), Tap("CloseButton"); }},
        {"a mode", [this] { Close(); }, [this] { Open(); }},
        {"a mode that is entered as it comes", nothing, [this] { Reopen(); }},
        {"a mode that is entered from a window", [this] { OpenWindow(); },
         [this] { Reopen(), Tap("CloseButton"); }}};
    for (const auto& [moment, begin, end] : moments) {
        SCOPED_TRACE(moment);
        begin();
        // Both handles end with the round, so the next row starts without these buttons.
        const EventButton first = Buttons().AddEventButton({.ContentType = ContentType::Tournament});
        const EventButton second = Buttons().AddEventButton({.ContentType = ContentType::Plinko});
        Run(0.05);
        end();
        WaitForTap();
        Run(2);
        for (const EventButton* button : {&first, &second}) {
            EXPECT_EQ(ScaleOf(*button), 1);
            EXPECT_EQ((*button)->Actor()->GetRect().Size().y, 137);
            EXPECT_TRUE((*button)->Actor()->ResolveMonoComponent<Button>()->CanBeTapped());
        }
    }
}

TEST_F(TimedContent, NeverShowsTheButtonOfOneThatEndsBehindAWindow) {
    OpenWindow();
    EventButton button = Buttons().AddEventButton({.ContentType = ContentType::Plinko});
    // The reference does not keep the actor alive; it turns false once the actor is destroyed,
    // which is how the removal is seen below.
    const Ref<Foundation::Actor> hidden = button->Actor();
    EXPECT_EQ(ScaleOf(button), 0);
    // The handle is moved away, so button must not be used after this line. Nothing was on show,
    // so 0.1 seconds have to be enough.
    const Task<> removal = Buttons().RemoveEventButton(std::move(button));
    Run(0.1);
    EXPECT_TRUE(removal.IsFinished());
    EXPECT_FALSE(hidden);
}

TEST_F(TimedContent, PopsItsButtonAwayWhenItEnds) {
    EventButton button = Buttons().AddEventButton({.ContentType = ContentType::Plinko});
    const Ref<Foundation::Actor> shown = button->Actor();
    Run(1);
    const Task<> removal = Buttons().RemoveEventButton(std::move(button));
    Run(0.1);
    // This has to be an assertion that stops the test, because the next line reaches through the
    // reference.
    ASSERT_TRUE(shown) << "it is seen to go";
    EXPECT_FALSE(shown->ResolveMonoComponent<Button>()->CanBeTapped());
    Run(1);
    EXPECT_TRUE(removal.IsFinished());
    EXPECT_FALSE(shown);
}

TEST_F(TimedContent, EndsEvenWhenTheScreenClosesOverItsLastMotion) {
    const std::size_t others = CountIn(Panel().DynamicButtonsRootRight());
    // The button is removed in the same moment as it is added, so closing the screen cuts into its
    // motion. The task has to finish normally instead of failing or waiting for good.
    const Task<> removal =
        Buttons().RemoveEventButton(Buttons().AddEventButton({.ContentType = ContentType::Plinko}));
    Reopen();
    EXPECT_TRUE(removal.IsFinished());
    EXPECT_FALSE(removal.HasFailed());
    EXPECT_EQ(CountIn(Panel().DynamicButtonsRootRight()), others);
}

TEST_F(TimedContent, StandsInOneOrderWheneverEachBegins) {
    using enum ContentType;
    std::vector<EventButton> buttons;
    std::vector<std::string> names;
    // The kinds are added in an order that differs from the expected one, so the result cannot
    // come from the order of adding.
    for (const ContentType kind : {Plinko, Tournament, BuildersRush, GoldenMadness})
        buttons.push_back(
            Buttons().AddEventButton({.ContentType = kind, .Spawned = [kind](Foundation::Actor& actor) {
                                          // The objects take the names of their kinds, which lets
                                          // the order be read from the column's children. The kind
                                          // is captured by value, since the loop variable changes
                                          // with each round.
                                          actor.Holder().SetName(NameOf(kind));
                                      }}));
    for (const auto& shown : Panel().DynamicButtonsRootRight().Children())
        names.push_back(shown->Name());
    names.resize(4); // buttons that no event has come after them
    EXPECT_THAT(names, ElementsAre("GoldenMadness", "BuildersRush", "Tournament", "Plinko"));
}

TEST_F(TimedContent, IsTappedOnlyWhileTheTableRests) {
    int taps = 0;
    const EventButton button = Buttons().AddEventButton({.ContentType = ContentType::OfferPack,
                                                         .Location = ButtonLocation::LeftDynamicPanel,
                                                         .Tapped = [&taps] { ++taps; }});
    // Click goes straight to the component, so no overlay can swallow it: after LockInput the
    // refusal has to come from the button's own handling.
    const auto tap = [&] { button->Actor()->ResolveMonoComponent<Button>()->Click(); };
    tap();
    EXPECT_EQ(taps, 1);
    Table<IBlackJackInputToUIService>().LockInput();
    tap();
    EXPECT_EQ(taps, 1);
}

TEST_F(TimedContent, WaitsForTheEndOfAHandAndOfEachWindow) {
    // On a resting table the wait is over at once, without a single frame in between.
    EXPECT_TRUE(Buttons().WaitUntilQuiet({}).IsFinished());
    TapDeck();
    Run(0.2);
    const Task<> afterHand = Buttons().WaitUntilQuiet({});
    EXPECT_FALSE(afterHand.IsFinished());
    WaitForTap();
    Run(0.1);
    EXPECT_TRUE(afterHand.IsFinished());
    Tap("RulesButton");
    Run(0.5);
    const Task<> afterWindow = Buttons().WaitUntilQuiet({});
    // The table itself rests here, so the open window alone has to hold the wait back.
    Run(1);
    EXPECT_FALSE(afterWindow.IsFinished());
    Tap("CloseButton");
    Run(1);
    EXPECT_TRUE(afterWindow.IsFinished());
}
