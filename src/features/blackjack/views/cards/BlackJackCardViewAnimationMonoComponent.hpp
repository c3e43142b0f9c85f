#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/scopes/Inject.hpp"

namespace Features::BlackJack {

// Turns a dealt card over while it flies; each side of the table has its own swing.
class BlackJackCardViewAnimationMonoComponent final : public engine::Component {
public:
    void PlayLeft() { _animation->Play(_leftClip); }
    void PlayCenter() { _animation->Play(_centerClip); }
    void PlayRight() { _animation->Play(_rightClip); }
    // In seconds, at normal speed.
    float GetLengthOfActiveClip() const { return _animation->GetClip()->Length; }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _leftClip, _centerClip, _rightClip;
    BOOST_DESCRIBE_CLASS(BlackJackCardViewAnimationMonoComponent, (), (), (),
                         (_animation, _leftClip, _centerClip, _rightClip))
};

}
