#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"

namespace Ui {

// Shows progress by the height of a picture. A new value first ends the movement to the last one.
class FillBarVertical {
public:
    FillBarVertical() = default;
    explicit FillBarVertical(engine::Ref<engine::Image> barImage) : _barImage(std::move(barImage)) {}
    void Initialize() { _fillBarSize = _barImage->GetRect().SizeDelta(); }

    void SetBarSizeFromNormalized(float normalizedProgress, float duration, float delay) {
        SetBarSize(normalizedProgress * _fillBarSize.y, duration, delay);
    }
    void SetBarSize(float normalizedProgress, float maximumSize, float duration, float delay) {
        SetBarSize(normalizedProgress * maximumSize, duration, delay);
    }
    void SetBarSize(float size, float duration, float delay);
    void SetBarSizeForce(float size);
    void CleanUp() { _tween.Kill(engine::Killing::Complete); }

private:
    engine::Ref<engine::Image> _barImage;
    engine::Vector2 _fillBarSize;
    engine::Tween _tween;
};

}
