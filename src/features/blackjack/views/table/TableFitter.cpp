#include "features/blackjack/views/table/TableFitter.hpp"

#include "engine/ui/Canvas.hpp"
#include "features/blackjack/panel/ScreenShapePlace.hpp"
#include "presentation/components/BackgroundResizer.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

void TableFitter::OnUpdate() {
    const auto& camera = _cameraService->MainCamera();
    if (!camera || !_fit.Apply(*_table, *camera))
        return;
    const Vector2 canvas = _fit.Room() * (1 / SpriteRenderer::UnitSize);
    const ScreenShape shape = ScreenShape::Of(canvas);

    // The panel over the table moves its parts by the same ways.
    constexpr float downwards = 1.26f, cardsGrowth = 0.11f;
    _lowerPart->SetLocalPosition({0, -downwards * shape.Tall, 0});
    const float handScale = 1 + cardsGrowth * shape.Wide;
    _hand->SetLocalScale({handScale, handScale, 1});
    const float fromEdge = 1.41f + 0.57f * shape.Wide;
    _betButton->SetLocalPosition(
        {canvas.x * SpriteRenderer::UnitSize * 0.5f - fromEdge, -6.22f - 0.14f * shape.Wide, 0});
    FitBackground(_fit.Scale() * canvas.x / Canvas::ReferenceSize.x);
}

void TableFitter::FitBackground(float width) {
    Presentation::BackgroundResizer::ResizeBackground(*_background, *_cameraService->MainCamera());
    // Wide screens need a larger picture, whose upper rim would leave the screen.
    constexpr float rimHeight = 7.4f;
    Transform& background = _background->GetTransform();
    background.SetLocalPosition({0, -rimHeight * (std::max(width, 1.0f) - 1), background.LocalPosition().z});
}

}
