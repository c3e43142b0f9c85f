#pragma once

#include "engine/scene/Transform.hpp"
#include "presentation/components/AnimationEffect.hpp"

namespace Features::Raids {

// A cannon that fires ahead or to a side.
class CannonAnimationEffect final : public Presentation::AnimationEffect {
public:
    // The mouth, and the bomb that leaves it.
    const engine::Ref<engine::Transform>& ShotSourceTransform() const { return _shotSourceTransform; }
    const engine::Ref<engine::Transform>& BombTransform() const { return _bombTransform; }

    void PlayForwardShotAnimation() { PlayMainAnimation(_forwardShot); }
    void PlayLeftShotAnimation() { PlayMainAnimation(_leftShot); }
    void PlayRightShotAnimation() { PlayMainAnimation(_rightShot); }

private:
    engine::Ref<engine::Transform> _shotSourceTransform, _bombTransform;
    engine::ClipHandle _forwardShot, _leftShot, _rightShot;

    BOOST_DESCRIBE_CLASS(CannonAnimationEffect, (Presentation::AnimationEffect), (), (),
                         (_shotSourceTransform, _bombTransform, _forwardShot, _leftShot, _rightShot))
};

}
