/*
 * Lets anyone start the clip that the player already has, while only derived effects can choose
 * another clip for it.
 */
#pragma once

#include "engine/animation/ClipPlayer.hpp"

namespace Presentation {

// The base of effects that are one clip.
class AnimationEffect : public engine::Component {
public:
    void PlayMainAnimation() { _mainEffectAnimation->Play(); }

protected:
    void PlayMainAnimation(engine::ClipHandle clip) { _mainEffectAnimation->Play(std::move(clip)); }

private:
    engine::Ref<engine::ClipPlayer> _mainEffectAnimation;
    BOOST_DESCRIBE_CLASS(AnimationEffect, (), (), (), (_mainEffectAnimation))
};

}
