#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/scene/IObjectPool.hpp"
#include "foundation/scene/IPoolable.hpp"

namespace Presentation {

// An effect that is one clip. It goes back to its pool by itself, as long after it was taken as the clip
// lasts.
class AnimationPoolableEffect final : public engine::Component,
                                      public Foundation::IPoolable<AnimationPoolableEffect> {
public:
    void Play() { _animation->Play(); }

    void SetPool(Foundation::IObjectPool<AnimationPoolableEffect>& pool) override { _pool = &pool; }
    void OnTake() override { ReleaseAfterClip(); }
    void Release() override { _pool->Release(*this); }

private:
    engine::Task<> ReleaseAfterClip();

    engine::Ref<engine::ClipPlayer> _animation;
    Foundation::IObjectPool<AnimationPoolableEffect>* _pool = nullptr;
    int _uses = 0; // whoever took it later isn't robbed of it
    BOOST_DESCRIBE_CLASS(AnimationPoolableEffect, (), (), (), (_animation))
};

}
