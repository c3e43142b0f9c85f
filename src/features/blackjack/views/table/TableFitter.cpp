#include "features/blackjack/views/table/TableFitter.hpp"

#include "engine/ui/Canvas.hpp"
#include "presentation/components/BackgroundResizer.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void TableFitter::OnUpdate() {
    const auto& camera = _cameraService->MainCamera();
    if (!camera || camera->ScreenSize() == _fittedFor)
        return;
    _fittedFor = camera->ScreenSize();
    constexpr Vector2 size = Canvas::ReferenceSize * SpriteRenderer::UnitSize;
    const Vector2 visible = camera->VisibleSize(1);
    const float scale = std::min(visible.x / size.x, visible.y / size.y);
    _table->SetLocalScale({scale, scale, 1});
    constexpr float downwards = 0.3f; // of the additional height
    _lowerPart->SetLocalPosition({0, (size.y - visible.y / scale) * downwards, 0});
    Presentation::BackgroundResizer::ResizeBackground(*_background, *camera);
    // Wide screens need a larger picture, whose upper rim would leave the screen.
    constexpr float rimHeight = 7.8f;
    Transform& background = _background->GetTransform();
    const float growth = std::max(visible.x / size.x, 1.0f) - 1;
    background.SetLocalPosition({0, -rimHeight * growth, background.LocalPosition().z});
}

}
