#pragma once

#include "engine/drawing/Camera.hpp"

namespace Ui {

struct RectTransformExtensions {
    // One edge, counted inwards from its anchor.
    static void SetLeft(engine::RectTransform& rect, float left) {
        rect.SetOffsetMin({left, rect.OffsetMin().y});
    }
    static void SetRight(engine::RectTransform& rect, float right) {
        rect.SetOffsetMax({-right, rect.OffsetMax().y});
    }
    static void SetTop(engine::RectTransform& rect, float top) {
        rect.SetOffsetMax({rect.OffsetMax().x, -top});
    }
    static void SetBottom(engine::RectTransform& rect, float bottom) {
        rect.SetOffsetMin({rect.OffsetMin().x, bottom});
    }
    // Over a place of the world, for a rectangle that is anchored to the lower left corner of the whole UI.
    static void SetScreenPositionFromWorld(engine::RectTransform& rect, engine::Vector3 position,
                                           const engine::Camera& camera,
                                           const engine::RectTransform& uiRoot) {
        const engine::Vector3 point = camera.WorldToViewport(position);
        rect.SetAnchoredPosition({point.x * uiRoot.SizeDelta().x, point.y * uiRoot.SizeDelta().y});
    }
};

}
