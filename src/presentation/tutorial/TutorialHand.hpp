#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "foundation/scene/Actor.hpp"

namespace Presentation {

// The hand that shows the player where to tap.
class TutorialHand final : public Foundation::Actor {
    BOOST_DESCRIBE_CLASS(TutorialHand, (), (), (), ())
};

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

// Puts the tip of the hand's finger somewhere.
class HandTransformResolverMonoComponent final : public engine::Component {
public:
    engine::Transform& Root() const { return GetTransform(); }
    void SetPositionUI(const engine::RectTransform& rect) { GetTransform().SetPosition(rect.Position()); }
    void SetPositionWorld(const engine::Transform& transform) {
        GetTransform().SetPosition({transform.Position().x, transform.Position().y, 0});
    }
    void SetParent(engine::SceneObject& parent) { Holder().SetParent(parent); }
    void Destroy() { Holder().Destroy(); }

private:
    BOOST_DESCRIBE_CLASS(HandTransformResolverMonoComponent, (), (), (), ())
};

}
