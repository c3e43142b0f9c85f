#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/tasks/Task.hpp"

namespace Presentation {

// Plays a clip now and then, for things that would look dead otherwise. The pause comes first.
class AnimationRandomDelay final : public engine::Component {
public:
    void OnStarted() override { PlayForever(); }

private:
    engine::Task<> PlayForever();

    engine::Ref<engine::ClipPlayer> _anim;
    float _minDelay = 5; // seconds
    float _maxDelay = 10;
    BOOST_DESCRIBE_CLASS(AnimationRandomDelay, (), (), (), (_anim, _minDelay, _maxDelay))
};

}
