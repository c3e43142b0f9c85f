#pragma once

#include "engine/scene/Component.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/scene/Transform.hpp"

namespace Presentation {

// Puts the tip of the hand's finger somewhere and keeps it there, also in a window of another shape. The hand
// comes from the lower right; where the screen has no room for it there, it is mirrored.
class HandTransformResolverMonoComponent final : public engine::Component {
public:
    engine::Transform& Root() const { return GetTransform(); }
    void SetPositionUI(const engine::RectTransform& rect) { SetPositionWorld(rect); }
    void SetPositionWorld(const engine::Transform& transform) {
        _place = transform;
        Follow();
    }
    // Moves on towards the wrist, so that the hand doesn't hide what it shows.
    void KeepOff(engine::Vector2 distance) {
        _distance = distance;
        Follow();
    }
    void ComeFromLeft() {
        _isFromLeft = true;
        Follow();
    }
    void SetParent(engine::SceneObject& parent) { Holder().SetParent(parent); }
    void Destroy() { Holder().Destroy(); }
    void OnLateUpdate() override { Follow(); }

private:
    void Follow();

    engine::Ref<const engine::Transform> _place;
    engine::Vector2 _distance;
    bool _isFromLeft = false;
    // How far the hand reaches from the tip, to the right and down.
    engine::Vector2 _room{150, 200};

    BOOST_DESCRIBE_CLASS(HandTransformResolverMonoComponent, (), (), (), (_room))
};

}
