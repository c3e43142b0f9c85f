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
    IBlackJackEventButtons& Buttons() { return Get<IBlackJackEventButtons>(); }
    IBlackJackGamePanel& Panel() { return *Get<Ui::IPanelService>().GetOpenedPanel<IBlackJackGamePanel>(); }
    std::size_t CountIn(SceneObject& root) { return root.Children().size(); }
    // The table's screen is closed while a mode is played.
    void Reopen() {
        auto& panels = Get<Ui::IPanelService>();
        panels.HidePanelForce(PanelName::BlackjackGamePanel);
        Run(0.1);
        panels.OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(PanelName::BlackjackGamePanel);
        Run(0.5);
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
    EXPECT_EQ(spawned, 2);
    SceneObject& shown = button->Actor()->Holder();
    EXPECT_EQ(shown.Find("Body/Mark/Count")->Get<Text>()->GetText(), "3");
    EXPECT_EQ(shown.Find("Body/Countdown/Time")->Get<Text>()->GetText(), "2d 1h");
}

TEST_F(TimedContent, PopsItsButtonAwayWhenItEnds) {
    EventButton button = Buttons().AddEventButton({.ContentType = ContentType::Plinko});
    const Ref<Foundation::Actor> shown = button->Actor();
    const Task<> removal = Buttons().RemoveEventButton(std::move(button));
    Run(0.1);
    ASSERT_TRUE(shown) << "it is seen to go";
    EXPECT_FALSE(shown->ResolveMonoComponent<Button>()->CanBeTapped());
    Run(1);
    EXPECT_TRUE(removal.IsFinished());
    EXPECT_FALSE(shown);
}

TEST_F(TimedContent, EndsEvenWhenTheScreenClosesOverItsLastMotion) {
    const std::size_t others = CountIn(Panel().DynamicButtonsRootRight());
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
    for (const ContentType kind : {Plinko, Tournament, BuildersRush, GoldenMadness})
        buttons.push_back(
            Buttons().AddEventButton({.ContentType = kind, .Spawned = [kind](Foundation::Actor& actor) {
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
    const auto tap = [&] { button->Actor()->ResolveMonoComponent<Button>()->Click(); };
    tap();
    EXPECT_EQ(taps, 1);
    Table<IBlackJackInputToUIService>().LockInput();
    tap();
    EXPECT_EQ(taps, 1);
}

TEST_F(TimedContent, WaitsForTheEndOfAHandAndOfEachWindow) {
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
    Run(1);
    EXPECT_FALSE(afterWindow.IsFinished());
    Tap("CloseButton");
    Run(1);
    EXPECT_TRUE(afterWindow.IsFinished());
}
