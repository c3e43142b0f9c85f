#pragma once

#include "engine/animation/ClipPlayer.hpp"

namespace Presentation {

class HandAnimationMonoComponent final : public engine::Component {
public:
    // Taps again and again.
    void Play() { _animation->Play(); }
    // Shows that the finger has to stay down.
    void PlayPress() { _animation->Play(_pressClip); }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _pressClip;
    BOOST_DESCRIBE_CLASS(HandAnimationMonoComponent, (), (), (), (_animation, _pressClip))
};

}
