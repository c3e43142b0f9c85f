#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/values/GameSpeedProxy.hpp"

namespace Features::BlackJack {

// Turns a dealt card over while it flies; each side of the table has its own swing.
class BlackJackCardViewAnimationMonoComponent final : public engine::Component {
public:
    void PlayLeft() { Play(_leftClip); }
    void PlayCenter() { Play(_centerClip); }
    void PlayRight() { Play(_rightClip); }
    // In seconds, at normal speed.
    float GetLengthOfActiveClip() const { return _animation->GetClip()->Length; }

private:
    void Play(const engine::ClipHandle& clip) {
        _animation->SetSpeed(clip, _gameSpeedProxy->SpeedDivider());
        _animation->Play(clip);
    }

    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _leftClip, _centerClip, _rightClip;
    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;
    BOOST_DESCRIBE_CLASS(BlackJackCardViewAnimationMonoComponent, (), (), (),
                         (_animation, _leftClip, _centerClip, _rightClip))
};

}
