#pragma once

#include "engine/animation/Motions.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// Shows progress by the width of a picture; its width at Initialize is the full one. Progress beyond 1 makes
// it longer than that.
class FillBarHorizontal {
public:
    enum class Movement { ByTime, BySpeed };

    FillBarHorizontal() = default;
    explicit FillBarHorizontal(engine::Ref<engine::Image> barImage) : _barImage(std::move(barImage)) {}
    void Initialize() { _fillBarSize = _barImage->GetRect().SizeDelta(); }

    // By speed, the duration is the number of units a second. Ends with the movement, also when it is killed.
    engine::Task<> SetBarSizeFromNormalized(float normalizedProgress, float duration, float delay = 0,
                                            Movement movement = Movement::ByTime);
    void SetBarSize(float normalizedProgress, float maximumSize, float duration, float delay) {
        SetBarSize(normalizedProgress * maximumSize, duration, delay);
    }
    void SetBarSize(float size, float duration, float delay);
    void SetBarSizeForce(float size);

private:
    engine::Motion<engine::Vector2> Resize(float width, float duration, float delay);

    engine::Ref<engine::Image> _barImage;
    engine::Vector2 _fillBarSize;
};

}
