#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/GameSpeedProxy.hpp"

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

// Grows to a scale and back without end.
class ScaleAnimation final : public engine::Component {
public:
    void OnStarted() override;

private:
    float _duration = 0.25f; // of one way, in seconds
    engine::Vector3 _scale = engine::Vector3::One();
    BOOST_DESCRIBE_CLASS(ScaleAnimation, (), (), (), (_duration, _scale))
};

// The base of effects that are one clip.
class AnimationEffect : public engine::Component {
public:
    // At the speed of the game.
    void PlayMainAnimation();

private:
    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;
    engine::Ref<engine::ClipPlayer> _mainEffectAnimation;
    BOOST_DESCRIBE_CLASS(AnimationEffect, (), (), (), (_mainEffectAnimation))
};

}
