/*
 * Measures the pictures and the camera's view in world units and scales the orthographic size by
 * their ratio. Only the width counts; the height follows from the camera's aspect.
 */
#include "presentation/components/CameraResizer.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

Rect CameraResizer::GetBounds(std::span<const Ref<SpriteRenderer>> renderers) {
    // Starting from the first picture instead of from zero keeps the origin out of the result, but
    // needs a list that isn't empty.
    const Rect first = renderers.front()->Bounds();
    Vector2 low = first.Min(), high = first.Max();
    for (const auto& renderer : renderers.subspan(1)) {
        const Rect bounds = renderer->Bounds();
        low = {std::min(low.x, bounds.x), std::min(low.y, bounds.y)};
        high = {std::max(high.x, bounds.Max().x), std::max(high.y, bounds.Max().y)};
    }
    return {low.x, low.y, high.x - low.x, high.y - low.y};
}

float CameraResizer::GetCameraSize(const Camera& camera) {
    return (camera.ViewportToWorld({1, 0}) - camera.ViewportToWorld({0, 0})).Length();
}

void CameraResizer::Correct(std::span<const Ref<SpriteRenderer>> renderers, Camera& camera) {
    // The width of the view grows in step with the orthographic size: pictures 12 wide in a view 8
    // wide turn a size of 5 into 7.5.
    camera.SetOrthographicSize(GetBounds(renderers).width / GetCameraSize(camera) *
                               camera.OrthographicSize());
}

}
