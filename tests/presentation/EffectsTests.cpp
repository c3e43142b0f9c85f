#include "PresentationFixture.hpp"
#include "presentation/effects/EffectsService.hpp"
#include "presentation/effects/IDynamicEffectsService.hpp"

using namespace Presentation;
using namespace engine;
using Features::GlobalEvents::ContentType;

namespace {

class EffectsTest : public PresentationTest {
protected:
    EffectPlayer& Take(EffectName name) { return *Get<IEffectsService>().GetEffect(name); }
};

TEST_F(EffectsTest, GoBackToTheirPoolWhenTheLastParticleHasDied) {
    EffectPlayer& effect = Take(EffectName::Poof);
    int finished = 0;
    const auto subscription = effect.EffectFinished.Subscribe([&](EffectPlayer&) { ++finished; });
    const Task<> playing = effect.PlayAsync({});
    Loop.Run(0.3);
    EXPECT_FALSE(playing.IsFinished());
    EXPECT_TRUE(effect.Holder().IsActive());
    Loop.Run(2);
    EXPECT_TRUE(playing.IsFinished());
    EXPECT_EQ(finished, 1);
    EXPECT_FALSE(effect.Holder().IsActive());
    effect.Release();
    EXPECT_EQ(&Take(EffectName::Poof), &effect);
}

TEST_F(EffectsTest, AreNotTakenFromTheirNextUserByAnEarlierPlay) {
    EffectPlayer& effect = Take(EffectName::Poof);
    effect.Play();
    Loop.Run(0.5);
    effect.Release();
    ASSERT_EQ(&Take(EffectName::Poof), &effect);
    effect.PlayWithoutRelease();
    Loop.Run(5);
    EXPECT_TRUE(effect.Holder().IsActive());
}

TEST_F(EffectsTest, ReturnAsTheyWereMade) {
    EffectPlayer& effect = Take(EffectName::SmallBuildCloud);
    effect.GetTransform().SetLocalScale(Vector3::All(4));
    auto& settings = effect.GetInChildren<ParticleSystem>()->Settings();
    settings.IsLooping = true;
    effect.PlayWithoutRelease();
    effect.Release();
    ASSERT_EQ(&Take(EffectName::SmallBuildCloud), &effect);
    EXPECT_FALSE(settings.IsLooping);
    EXPECT_EQ(effect.GetTransform().LocalScale(), Vector3::One());
}

TEST_F(EffectsTest, EndEarlyAndWithoutAnErrorWhenNobodyWantsThemAnyMore) {
    const CancellationSource source;
    EffectPlayer& effect = Take(EffectName::Confetti);
    const Task<> playing = effect.PlayAsync(source.Token());
    Loop.Run(0.1);
    source.Cancel();
    Loop.RunFrame();
    EXPECT_TRUE(playing.IsFinished() && !playing.HasFailed());
    EXPECT_FALSE(effect.Holder().IsActive());

    const Task<> destroyed = Take(EffectName::Confetti).PlayAsync({});
    Get<IEffectsService>().RemoveEffect(EffectName::Confetti);
    Loop.Run(0.1);
    EXPECT_TRUE(destroyed.IsFinished() && !destroyed.HasFailed());
    EXPECT_TRUE(Log.Warnings.empty());

    EffectPlayer& lost = Take(EffectName::Explosion);
    const Task<> interrupted = lost.PlayAsync({});
    lost.Holder().Destroy();
    Loop.Run(0.1);
    EXPECT_TRUE(interrupted.IsFinished() && !interrupted.HasFailed());
    EXPECT_EQ(Log.Warnings.size(), 1u);
}

TEST_F(EffectsTest, TakeNoTimeWhileTheGamePlaysByItself) {
    Pace::Current().SetInstant(true);
    EffectPlayer& effect = Take(EffectName::Explosion);
    EXPECT_TRUE(effect.PlayAsync({}).IsFinished());
    EXPECT_FALSE(effect.Holder().IsActive());
    EXPECT_TRUE(Get<IEffectsService>().PlayConfettiOnBordersOfScreen({}, true).IsFinished());
}

TEST_F(EffectsTest, GiveWayToThoseOfAnEventWhileItRuns) {
    auto& dynamic = Get<IDynamicEffectsService>();
    const auto shownOf = [&](EffectName name) {
        const std::string pool = Take(name).Holder().Parent()->Name();
        return pool.substr(pool.rfind('_') + 1);
    };
    EXPECT_EQ(shownOf(EffectName::EventPoof), "EventPoof");
    dynamic.Initialize(ContentType::MiniSlot, {{{EffectName::EventPoof, TemplateHandle("effects/Poof")}}},
                       {});
    EXPECT_TRUE(Log.Has("Already exists effect EventPoof"));
    EXPECT_EQ(shownOf(EffectName::EventPoof), "Poof");
    dynamic.Cleanup(ContentType::MiniSlot);
    EXPECT_EQ(shownOf(EffectName::EventPoof), "EventPoof");
}

}
