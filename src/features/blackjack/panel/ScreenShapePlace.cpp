#include "features/blackjack/panel/ScreenShapePlace.hpp"

#include <algorithm>

namespace Features::BlackJack {

using namespace engine;

ScreenShape ScreenShape::Of(Vector2 canvas) {
    constexpr Vector2 phone{1080, 1920}, furthest{1440, 2340};
    return {std::clamp((canvas.x - phone.x) / (furthest.x - phone.x), 0.0f, 1.0f),
            std::max((canvas.y - phone.y) / (furthest.y - phone.y), 0.0f)};
}

void ScreenShapePlace::OnEnabled() {
    if (!std::exchange(_isUsualKnown, true)) {
        _usualPlace = GetRect().AnchoredPosition();
        _usualSize = GetRect().SizeDelta();
    }
    OnUpdate();
}

void ScreenShapePlace::OnUpdate() {
    const Vector2 canvas = CanvasSize();
    if (canvas == _fittedFor)
        return;
    _fittedFor = canvas;
    ScreenShape shape = ScreenShape::Of(canvas);
    shape.Tall = std::min(shape.Tall, _tallest);
    GetRect().SetAnchoredPosition(_usualPlace + _wide * shape.Wide + _tall * shape.Tall);
    GetRect().SetSizeDelta(_usualSize + _wideGrowth * shape.Wide + _tallGrowth * shape.Tall);
}

Vector2 ScreenShapePlace::CanvasSize() const {
    const RectTransform* outermost = &GetRect();
    while (const auto* above = dynamic_cast<const RectTransform*>(outermost->Parent()))
        outermost = above;
    return outermost->Size();
}

}
