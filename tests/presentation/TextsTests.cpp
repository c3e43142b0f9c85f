#include "PresentationFixture.hpp"
#include "engine/ui/Canvas.hpp"
#include "presentation/texts/DisappearingMoneyTextWithMoving.hpp"
#include "presentation/texts/IDisappearingTextService.hpp"

using namespace Presentation;
using namespace engine;

namespace {

class TextsTest : public PresentationTest {
protected:
    TextsTest() { WarmUpPresentation(*Scope, {}); }

    IDisappearingTextService& Texts() { return Get<IDisappearingTextService>(); }
    std::vector<DisappearingText*> Shown() { return Canvas.UIRoot().GetAllInChildren<DisappearingText>(); }
};

TEST_F(TextsTest, StandOverTheirPlaceInsideTheScreen) {
    const std::vector<std::pair<Vector3, Vector2>> places{
        {{0, 0}, {0, 0}}, {{2.7f, -4.8f}, {270, -480}}, {{0, -50}, {0, -960}}, {{0, 50}, {0, 768}}};
    for (const auto& [world, fromMiddle] : places) {
        Texts().ShowMessage("+5", world, 1);
        const Vector2 place = Shown().back()->GetRect().AnchoredPosition();
        EXPECT_NEAR(place.x, fromMiddle.x, 0.1);
        EXPECT_NEAR(place.y, fromMiddle.y, 0.1);
    }
}

TEST_F(TextsTest, AreNotCutByTheScreensEdges) {
    for (const char* text : {"+5", "+1 200 000", "+1 200 000 000 000"})
        for (const float x : {-50.f, 0.f, 50.f}) {
            Texts().ShowMessage(text, {x, 0, 0}, 1.5f);
            const DisappearingText& shown = *Shown().back();
            const auto& words = *shown.Holder().GetInChildren<Text>();
            const float width = std::min(words.PreferredSize().x, words.GetRect().Size().x);
            float largest = 0;
            for (int frame = 0; frame < 40; ++frame) {
                Loop.RunFrame();
                largest = std::max(largest, words.GetTransform().Parent()->LocalScale().x);
            }
            const float middle = shown.GetRect().AnchoredPosition().x;
            EXPECT_GE(middle - width * largest / 2, -541) << text << " at " << x;
            EXPECT_LE(middle + width * largest / 2, 541) << text << " at " << x;
            Loop.Run(2);
        }
}

TEST_F(TextsTest, AllGoBackAndAreUsedAgain) {
    for (int round = 0; round < 2; ++round) {
        for (int count = 0; count < 6; ++count)
            Texts().ShowMessage("+100", {}, 1);
        Texts().ShowMessageWithTitle("+9 000", {}, 1);
        Texts().ShowWhiteInfoMessage("3 hearts", {}, 1);
        EXPECT_EQ(Shown().size(), 8u);
        Loop.Run(3);
        EXPECT_EQ(Shown().size(), 0u);
    }
    EXPECT_EQ(World->Root().GetAllInChildren<DisappearingText>().size(), 12u);
}

TEST_F(TextsTest, FlyToATargetAndGoBackAlsoWhenTheirFlightIsCancelled) {
    const CancellationSource source;
    const Task<> arriving = Texts().ShowMessageWithMovingToTarget("+1", {}, {3, 5, 0}, 1, {});
    const Task<> cancelled = Texts().ShowMessageWithMovingToTarget("+2", {}, {3, 5, 0}, 1, source.Token());
    Loop.Run(0.5);
    source.Cancel();
    Loop.RunFrame();
    EXPECT_TRUE(cancelled.IsCancelled());
    EXPECT_EQ(Shown().size(), 1u);
    Loop.Run(2);
    EXPECT_TRUE(arriving.IsFinished());
    EXPECT_EQ(Shown().size(), 0u);
}

TEST_F(TextsTest, LeaveTheDepthOfTheirLastFlight) {
    Texts().ShowMessageWithMovingToTarget("+1", {}, {3, 5, 4}, 1, {});
    Loop.Run(2);
    for (int count = 0; count < 5; ++count)
        Texts().ShowMessage("+2", {}, 1);
    for (const DisappearingText* text : Shown())
        EXPECT_EQ(text->GetTransform().LocalPosition().z, 0);
}

TEST_F(TextsTest, LeaveOnlyTheWhiteOnesWhileTheGamePlaysByItself) {
    Pace::Current().SetInstant(true);
    Texts().ShowMessage("a", {}, 1);
    Texts().ShowMessageWithTitle("b", {}, 1);
    EXPECT_TRUE(Texts().ShowMessageWithMovingToTarget("c", {}, {}, 1, {}).IsFinished());
    EXPECT_EQ(Shown().size(), 0u);
    Texts().ShowWhiteInfoMessage("d", {}, 1);
    EXPECT_EQ(Shown().size(), 1u);
}

TEST_F(TextsTest, WaitAtTheirPlaceForTheWayToGo) {
    Texts().StandardMessageSenderRegistry(TemplateHandle("presentation/MoneyMessage"));
    Texts().ShowMessage("+500", {}, 1);
    auto& text = dynamic_cast<DisappearingMoneyTextWithMoving&>(*Shown().at(0));
    const RectTransform& target = Place("Target", {300, 700});
    text.MoveToTarget(target);
    Loop.Run(0.7);
    EXPECT_EQ(Shown().size(), 1u);
    EXPECT_LT(text.GetRect().AnchoredPosition().x, 5);
    Loop.Run(0.28);
    EXPECT_NEAR(text.GetRect().AnchoredPosition().x, 300, 30);
    Loop.Run(0.2);
    EXPECT_EQ(Shown().size(), 0u);
}

TEST_F(TextsTest, GrowBesideTheirCardAtAnySpeed) {
    Pace::Current().SetSpeed(3);
    Texts().StandardMessageSenderRegistry(TemplateHandle("presentation/CardMessage"));
    Texts().ShowMessage("+1", {}, 1);
    Loop.Run(0.65);
    EXPECT_EQ(Shown().size(), 1u);
    Loop.Run(0.15);
    EXPECT_EQ(Shown().size(), 0u);
}

}
