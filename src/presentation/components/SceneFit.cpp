#include "presentation/components/SceneFit.hpp"

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/ui/Canvas.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

bool SceneFit::Apply(Transform& view, const Camera& camera) {
    if (camera.ScreenSize() == _fittedFor)
        return false;
    _fittedFor = camera.ScreenSize();
    constexpr Vector2 size = Canvas::ReferenceSize * SpriteRenderer::UnitSize;
    const Vector2 visible = camera.VisibleSize(1);
    _scale = std::min(visible.x / size.x, visible.y / size.y);
    _room = visible * (1 / _scale);
    view.SetLocalScale({_scale, _scale, 1});
    return true;
}

}
