#pragma once

#include "engine/scene/SceneObject.hpp"
#include "foundation/math/VectorExtensions.hpp"

namespace Foundation {

struct TransformExtensions {
    // Destroys everything below the object, at the end of the frame.
    static void Clear(engine::SceneObject& object) {
        for (const auto& child : std::vector(object.Children()))
            child->Destroy();
    }
    static engine::RectTransform& SetSizeDeltaX(engine::RectTransform& rect, float x) {
        rect.SetSizeDelta({x, rect.SizeDelta().y});
        return rect;
    }
    // Gives it this scale in the world, whatever its parents' are. What is left out stays.
    static engine::Transform& SetLossyScale(engine::Transform& transform, std::optional<float> x = {},
                                            std::optional<float> y = {}, std::optional<float> z = {}) {
        const engine::Vector3 target = VectorExtensions::Change3(transform.WorldScale(), x, y, z);
        transform.SetLocalScale({1, 1, 1});
        transform.SetLocalScale(VectorExtensions::Divide(target, transform.WorldScale()));
        return transform;
    }
};

}
