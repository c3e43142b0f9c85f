#include "PresentationFixture.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/templates/Templates.hpp"
#include "presentation/components/BackgroundResizer.hpp"
#include "presentation/components/CameraResizer.hpp"
#include "presentation/components/FillBarSpriteRendererHorizontal.hpp"
#include "presentation/icons/IIconService.hpp"
#include "presentation/toggles/ToggleViewMonoComponent.hpp"

#include <tuple>

using namespace Presentation;
using namespace engine;

namespace {

struct StrangeReward final : Rewards::RewardClass<StrangeReward> {};
BOOST_DESCRIBE_STRUCT(StrangeReward, (), ())

class IconsTest : public PresentationTest {
protected:
    IIconService& Icons() { return Get<IIconService>(); }
};

TEST_F(IconsTest, ShowAnEventsOwnPictureWhileItRuns) {
    const auto shown = [&] {
        return Icons().Get(std::make_shared<Rewards::EventReward>(5), {}).Result()->Address;
    };
    const std::string usual = shown();
    Subscription event = Icons().Add(TypeOf<Rewards::EventReward>(), Sprites::Get("icons/heart"));
    EXPECT_EQ(shown(), "icons/heart");
    EXPECT_THROW(std::ignore = Icons().Add(TypeOf<Rewards::EventReward>(), Sprites::Get("icons/heart")),
                 std::invalid_argument);
    event.End();
    EXPECT_EQ(shown(), usual);
}

TEST_F(IconsTest, AreAwaitedButNotForEver) {
    const CancellationSource source;
    const auto cancelled = Icons().Get(TypeOf<StrangeReward>(), source.Token());
    source.Cancel();
    const auto awaited = Icons().Get(TypeOf<StrangeReward>(), {});
    Loop.Run(1);
    EXPECT_TRUE(cancelled.IsCancelled());
    EXPECT_FALSE(awaited.IsFinished());
    Subscription late = Icons().Add(TypeOf<StrangeReward>(), Sprites::Get("icons/heart"));
    Loop.Run(0.1);
    EXPECT_EQ(awaited.Result()->Address, "icons/heart");

    late.End();
    const auto never = Icons().Get(TypeOf<StrangeReward>(), {});
    ASSERT_TRUE(Loop.RunUntil([&] { return never.IsFinished(); }, 10));
    EXPECT_FALSE(never.Result());
}

class ViewsTest : public PresentationTest {
protected:
    SpriteRenderer& AddBar(Vector2 size) {
        auto& bar = World->Create("Bar", World->Root()).AddComponent<SpriteRenderer>();
        bar.SetSize(size);
        return bar;
    }
};

TEST_F(ViewsTest, FillBarEndsTheLastChangeBeforeTheNext) {
    SpriteRenderer& renderer = AddBar({4, 1});
    FillBarSpriteRendererHorizontal bar(renderer);
    bar.Initialize();
    bar.SetBarSizeFromNormalizedForce(0);
    bar.SetBarSizeFromNormalized(0.5f, 1);
    Loop.Run(0.2);
    bar.SetBarSizeFromNormalized(1.2f, 1);
    EXPECT_EQ(renderer.Size(), Vector2(2, 1));
    Loop.Run(0.5);
    EXPECT_NEAR(renderer.Size().x, 3.4f, 0.1f);
    Loop.Run(0.6);
    EXPECT_NEAR(renderer.Size().x, 4.8f, 1e-4f);
}

TEST_F(ViewsTest, BackgroundCoversTheWholeScreen) {
    Camera.MainCamera()->SetOrthographicSize(14.7f);
    Camera.MainCamera()->SetScreenSize({1080, 2340});
    SpriteRenderer& background = AddBar({10, 20});
    BackgroundResizer::ResizeBackground(background, *Camera.MainCamera());
    EXPECT_NEAR(background.GetTransform().LocalScale().x, 1.47f, 1e-4f);
}

TEST_F(ViewsTest, CameraShowsAllPicturesFromSideToSide) {
    const Ref<SpriteRenderer> left = AddBar({4, 1}), right = AddBar({2, 6});
    left->GetTransform().SetPosition({-3, 0, 0});
    right->GetTransform().SetPosition({4, 2, 0});
    right->GetTransform().SetLocalAngles({0, 0, 90});
    const std::vector renderers{left, right};
    const Rect bounds = CameraResizer::GetBounds(renderers);
    EXPECT_NEAR(bounds.x, -5, 1e-4f);
    EXPECT_NEAR(bounds.width, 12, 1e-4f);
    CameraResizer::Correct(renderers, *Camera.MainCamera());
    EXPECT_NEAR(CameraResizer::GetCameraSize(*Camera.MainCamera()), 12, 1e-3f);
}

TEST_F(ViewsTest, SwitchSlidesItsKnob) {
    auto& view =
        TemplateHandle("presentation/SwitchToggle").Instantiate<ToggleViewMonoComponent>(Canvas.UIRoot());
    const RectTransform& knob = *view.Holder().Child("Knob")->Rect();
    view.Initialize(true);
    EXPECT_EQ(knob.AnchoredPosition().x, -37);
    const Task<> sliding = view.SetToggle(false, 0.2f);
    EXPECT_TRUE(view.Holder().Child("On")->IsActive());
    EXPECT_FALSE(view.Holder().Child("Off")->IsActive());
    Loop.Run(0.3);
    EXPECT_TRUE(sliding.IsFinished());
    EXPECT_EQ(knob.AnchoredPosition().x, 37);
}

}
