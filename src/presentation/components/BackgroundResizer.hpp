#pragma once

#include "engine/drawing/Camera.hpp"
#include "engine/drawing/SpriteRenderer.hpp"

namespace Presentation {

struct BackgroundResizer {
    // Covers all that an orthographic camera shows, with the picture's own proportions.
    static void ResizeBackground(engine::SpriteRenderer& background, const engine::Camera& camera) {
        const engine::Vector2 size = background.Size();
        const float height = 2 * camera.OrthographicSize();
        const float scale = std::max(height / size.y, height * camera.Aspect() / size.x);
        background.GetTransform().SetLocalScale({scale, scale, 0});
    }
};

}
