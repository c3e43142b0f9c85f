#pragma once

#include "engine/scene/Component.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/scene/Transform.hpp"

namespace Presentation {

// Puts the tip of the hand's finger somewhere. The hand comes from the lower right; where the screen has no
// room for it there, it is mirrored.
class HandTransformResolverMonoComponent final : public engine::Component {
public:
    engine::Transform& Root() const { return GetTransform(); }
    void SetPositionUI(const engine::RectTransform& rect) { SetPosition(rect.Position()); }
    void SetPositionWorld(const engine::Transform& transform) {
        SetPosition({transform.Position().x, transform.Position().y, 0});
    }
    // Moves on towards the wrist, so that the hand doesn't hide what it shows.
    void KeepOff(engine::Vector2 distance) {
        auto& hand = GetTransform();
        hand.SetLocalPosition(hand.LocalPosition() +
                              engine::Vector3(distance.x * hand.LocalScale().x, distance.y, 0));
    }
    void ComeFromLeft() { GetTransform().SetLocalScale({-1, GetTransform().LocalScale().y, 1}); }
    void SetParent(engine::SceneObject& parent) { Holder().SetParent(parent); }
    void Destroy() { Holder().Destroy(); }

private:
    void SetPosition(engine::Vector3 position);

    // How far the hand reaches from the tip, to the right and down.
    engine::Vector2 _room{150, 200};

    BOOST_DESCRIBE_CLASS(HandTransformResolverMonoComponent, (), (), (), (_room))
};

}
