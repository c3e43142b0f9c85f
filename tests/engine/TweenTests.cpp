#include "engine/animation/Motions.hpp"
#include "engine/scene/World.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

class TweenTest : public testing::Test {
protected:
    FrameLoop Loop;
    Share<World> TheWorld = Make<World>(Loop);
    SceneObject& Object = TheWorld->Create("Object", TheWorld->Root());
    Transform& Place = Object.GetTransform();
    std::vector<std::string> Steps;
    auto Step(std::string name) {
        return [this, name = std::move(name)] { Steps.push_back(name); };
    }
};

TEST_F(TweenTest, MovesToItsEndInItsTime) {
    const Task<> ended = MoveLocalTo(Place, {10, 0, 0}, 0.5).SetEase(Ease::Linear).Wait();
    Loop.Run(0.25);
    EXPECT_NEAR(Place.LocalPosition().x, 5, 0.01);
    EXPECT_FALSE(ended.IsFinished());
    Loop.Run(0.25);
    EXPECT_EQ(Place.LocalPosition().x, 10);
    EXPECT_TRUE(ended.IsFinished());
    EXPECT_EQ(Tweens::Count(), 0u);
}

TEST_F(TweenTest, JumpsAsHighAsItsParentCounts) {
    SceneObject& canvas = TheWorld->Create("Canvas", TheWorld->Root());
    canvas.GetTransform().SetLocalScale(Vector3::All(0.01f));
    Transform& coin = TheWorld->Create("Coin", canvas).GetTransform();
    JumpTo(coin, {4, 0, 0}, 130, 1, 1).SetEase(Ease::Linear);
    Loop.Run(0.5);
    EXPECT_NEAR(coin.LocalPosition().x, 200, 4);
    EXPECT_NEAR(coin.LocalPosition().y, 130, 1);
    Loop.Run(0.6);
    EXPECT_EQ(coin.Position(), Vector3(4, 0, 0));
}

TEST_F(TweenTest, TakesItsFirstValueAtOnceAndItsStartAfterTheDelay) {
    ScaleTo(Place, 2, 1).SetFrom(Vector3::All(0.5f)).SetDelay(1);
    EXPECT_EQ(Place.LocalScale().x, 0.5f);
    MoveLocalXTo(Place, 4, 1).SetRelative().SetDelay(1).SetEase(Ease::Linear);
    Place.SetLocalPosition({6, 0, 0});
    Loop.Run(2);
    EXPECT_NEAR(Place.LocalPosition().x, 10, 1e-4);
    EXPECT_EQ(Place.LocalScale().x, 2);
}

TEST_F(TweenTest, IsKilledByIdTargetOrTokenWithOrWithoutCompleting) {
    struct Case {
        const char* Name;
        std::function<void(Tween&)> Kill;
        float End;
        bool IsCompleted;
    };
    const CancellationSource source;
    const std::vector<Case> cases{
        {"stop", [](Tween& tween) { tween.Kill(); }, 5, false},
        {"complete", [](Tween& tween) { tween.Kill(Killing::Complete); }, 10, true},
        {"id", [](Tween&) { Tweens::Kill("Move"); }, 5, false},
        {"target", [this](Tween&) { Tweens::KillOf(Place, Killing::Complete); }, 10, true},
        {"all", [](Tween&) { Tweens::KillAll(); }, 5, false},
        {"token",
         [](Tween& tween) {
             const CancellationSource own;
             tween.KillWith(own.Token());
             own.Cancel();
         },
         5, false},
    };
    for (const Case& each : cases) {
        Steps.clear();
        Place.SetLocalPosition({});
        Tween tween = MoveLocalXTo(Place, 10, 1)
                          .SetEase(Ease::Linear)
                          .SetId("Move")
                          .OnComplete(Step("completed"))
                          .OnKill(Step("killed"));
        const Task<> wait = tween.Wait();
        Loop.Run(0.5);
        each.Kill(tween);
        EXPECT_TRUE(wait.IsFinished() && !wait.HasFailed()) << each.Name;
        Loop.Run(1);
        EXPECT_NEAR(Place.LocalPosition().x, each.End, 0.01) << each.Name;
        EXPECT_EQ(Steps.size(), each.IsCompleted ? 2u : 1u) << each.Name;
    }
    const Task<> wait = MoveLocalXTo(Place, 20, 1).Wait(source.Token());
    source.Cancel();
    EXPECT_TRUE(wait.IsCancelled());
}

TEST_F(TweenTest, EndsWithItsObjectWithoutTouchingIt) {
    Tween tween = MoveLocalXTo(Place, 10, 1).OnKill(Step("killed"));
    const Task<> wait = tween.Wait();
    Object.Destroy();
    Loop.RunFrame();
    Loop.RunFrame();
    tween.Kill(Killing::Complete);
    EXPECT_TRUE(wait.IsCancelled());
    EXPECT_THAT(Steps, ElementsAre());
}

TEST_F(TweenTest, EndsWithTheComponentThatItChanges) {
    class Lamp final : public Component {
    public:
        float Light = 0;
    };
    auto& lamp = Object.AddComponent<Lamp>();
    const Task<> wait = ChangeOf<float, Lamp>(
                            lamp, [](const Lamp& each) { return each.Light; },
                            [](Lamp& each, const float& light) { each.Light = light; }, 1, 1)
                            .Wait();
    Object.Destroy(lamp);
    Loop.Run(0.1);
    EXPECT_TRUE(wait.IsCancelled());
}

TEST_F(TweenTest, SequencesPlayTheirPartsInOrderAndLoop) {
    Sequence sequence;
    sequence.Append(MoveLocalXTo(Place, 10, 0.5).SetEase(Ease::Linear))
        .AppendCallback(Step("moved"))
        .AppendInterval(0.5)
        .Append(MoveLocalXTo(Place, 0, 0.5).SetEase(Ease::Linear))
        .Join(ScaleTo(Place, 3, 0.25))
        .AppendCallback(Step("back"));
    sequence.SetLoops(2);
    Loop.Run(0.75);
    EXPECT_THAT(Steps, ElementsAre("moved"));
    EXPECT_EQ(Place.LocalPosition().x, 10);
    Loop.Run(1);
    EXPECT_NEAR(Place.LocalPosition().x, 5, 0.01);
    EXPECT_EQ(Place.LocalScale().x, 1);
    Loop.Run(1.3);
    EXPECT_THAT(Steps, ElementsAre("moved", "back", "moved", "back"));
    EXPECT_EQ(Place.LocalPosition().x, 0);
    EXPECT_EQ(Place.LocalScale().x, 3);
    EXPECT_FALSE(sequence.IsActive());
}

TEST_F(TweenTest, YoyoReturnsAndShakesComeToRestWhereTheyBegan) {
    ScaleTo(Place, 2, 0.25).SetLoops(2, engine::Loop::Yoyo);
    Place.SetLocalPosition({1, 2, 3});
    ShakePosition(Place, 0.5, {5, 5, 0}, 20);
    PunchRotation(Place, {0, 0, 30}, 0.5);
    Loop.Run(0.25);
    EXPECT_NEAR(Place.LocalScale().x, 2, 0.01);
    EXPECT_NE(Place.LocalPosition(), Vector3(1, 2, 3));
    Loop.Run(0.3);
    EXPECT_EQ(Place.LocalScale().x, 1);
    EXPECT_NEAR((Place.LocalPosition() - Vector3(1, 2, 3)).Length(), 0, 1e-4);
    EXPECT_NEAR(Place.LocalAngles().z, 0, 1e-3);
}

TEST(Ease, BeginsAtZeroAndEndsAtOne) {
    for (const EnumValue& ease : TypeOf<Ease>().Values) {
        EXPECT_NEAR(Eased(Ease(ease.Value), 0), 0, 1e-3) << ease.Name;
        EXPECT_NEAR(Eased(Ease(ease.Value), 1), 1, 1e-3) << ease.Name;
    }
    EXPECT_GT(Eased(Ease::OutBack, 0.6f, 3), 1.1f);
    const Curve curve({{0, 0}, {1, 10}, {2, 0}});
    EXPECT_EQ(curve.At(1), 10);
    EXPECT_EQ(curve.At(5), 0);
    EXPECT_NEAR(Curve({{0, 0, 1, 1}, {1, 1, 1, 1}}).At(0.3f), 0.3f, 1e-5);
}

}
