#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/drawing/SpriteRenderer.hpp"

#include <span>

namespace Presentation {

// Fits an orthographic camera to what it shall show.
struct CameraResizer {
    // The smallest rectangle around all pictures, of which there must be one.
    static engine::Rect GetBounds(std::span<const engine::Ref<engine::SpriteRenderer>> renderers);
    // The width of the view.
    static float GetCameraSize(const engine::Camera& camera);
    // Makes the view exactly as wide as the pictures together.
    static void Correct(std::span<const engine::Ref<engine::SpriteRenderer>> renderers,
                        engine::Camera& camera);
};

}
