#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "features/collections/ICardTurnAnimation.hpp"

namespace Features::Collections {

// Lets a card turn from its back to its face.
class CollectionCardTurnAnimationMonoComponent final : public engine::Component, public ICardTurnAnimation {
public:
    void SetTurnView() override { _animation->Play(_startCloseClip); }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _startCloseClip;

    BOOST_DESCRIBE_CLASS(CollectionCardTurnAnimationMonoComponent, (), (), (), (_animation, _startCloseClip))
};

}
