/*
 * Checks how the right column of event buttons scrolls, once on the live table and once as bare
 * arithmetic. The fixture adds buttons the way an event does, asks the column's activator to bring
 * one into view, and reads the result from the scroll content's offset. The second test calls
 * ScrollTarget alone, over many column sizes and positions.
 */
#include "TableScreen.hpp"

#include "engine/ui/ScrollView.hpp"
#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/panel/BlackJackScrollActivator.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace Features::BlackJack;
using namespace engine;
using Features::GlobalEvents::ContentType;

class EventButtons : public TableScreen {
protected:
    IBlackJackGamePanel& Panel() { return *Get<Ui::IPanelService>().GetOpenedPanel<IBlackJackGamePanel>(); }
    BlackJackScrollActivator& Column() {
        return *Panel().DynamicButtonsRootRight().Parent()->Get<BlackJackScrollActivator>();
    }
    // How far the first button has gone up.
    float Offset() { return Column().Get<ScrollView>()->Content()->AnchoredPosition().y; }
    // As an event does it when it starts.
    SceneObject& AddButton(ContentType contentType) {
        SceneObject& button =
            Game->GetWorld().CreateRect(NameOf(contentType), Panel().DynamicButtonsRootRight());
        button.Rect()->SetSizeDelta({150, 150});
        Panel().SortButton(ButtonLocation::RightDynamicPanel, contentType, button);
        Column().ForceSetupState();
        return button;
    }
    void FlyTo(ContentType contentType) {
        // The returned value is held through the 0.6 seconds and dropped on return, so one flight
        // is over before a test asks for the next.
        const auto still = Column().DisableScroll(contentType, {});
        Run(0.6);
    }
};

TEST_F(EventButtons, ScrollWhileThereAreMoreThanFit) {
    using enum ContentType;
    // The column starts empty, so that the six events below fill it exactly and the seventh is the
    // first that does not fit.
    for (const auto& other : Panel().DynamicButtonsRootRight().Children())
        other->Destroy();
    for (const ContentType event :
         {Tournament, HunterLeague, Plinko, Achievements, GoldenMadness, MagicNumber})
        AddButton(event);
    Run(0.1);
    FlyTo(HunterLeague);
    EXPECT_NEAR(Offset(), 0, 0.1);
    SceneObject& seventh = AddButton(KingdomBoom);
    Run(0.1);
    FlyTo(KingdomBoom);
    EXPECT_GT(Offset(), 100);
    FlyTo(GoldenMadness);
    EXPECT_NEAR(Offset(), 0, 0.1);
    FlyTo(KingdomBoom);
    seventh.Destroy();
    Run(1);
    EXPECT_NEAR(Offset(), 0, 0.1) << "those that are left fit again";
}

TEST(EventButtonsColumn, ShowsAButtonWithANeighbourBeyondIt) {
    // Each count is at least one more than the rows seen, which keeps the divisor in positionOf
    // above zero.
    for (const int seen : {5, 6})
        for (int count = seen + 1; count <= 12; ++count)
            for (int top = 0; top <= count - seen; ++top)
                for (int index = 0; index < count; ++index) {
                    int expectedTop = top;
                    if (index < top)
                        expectedTop = std::max(index - 1, 0);
                    else if (index >= top + seen)
                        expectedTop = std::min(index - seen + 2, count - seen);
                    const auto positionOf = [&](int row) { return 1 - float(row) / float(count - seen); };
                    EXPECT_NEAR(BlackJackScrollActivator::ScrollTarget(positionOf(top), index, count, seen),
                                positionOf(expectedTop), 0.0001)
                        << "button " << index << " of " << count << ", with " << top << " on top of " << seen;
                }
}
