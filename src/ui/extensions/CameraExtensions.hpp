#pragma once

#include "engine/drawing/Camera.hpp"

namespace Ui {

// Where something of the world stands on a canvas of this size, from its lower left corner.
struct CameraExtensions {
    static engine::Vector2 GetScreenPositionFromViewport(const engine::Camera& camera,
                                                         engine::Vector2 canvasSize,
                                                         const engine::Transform& target,
                                                         engine::Vector3 offset = {}) {
        const engine::Vector3 point = camera.WorldToViewport(target.Position() + offset);
        return {point.x * canvasSize.x, point.y * canvasSize.y};
    }
};

}
