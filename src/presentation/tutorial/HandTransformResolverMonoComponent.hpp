#pragma once

#include "engine/scene/Component.hpp"
#include "engine/scene/SceneObject.hpp"
#include "engine/scene/Transform.hpp"

namespace Presentation {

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
