#include "ui/widgets/FillBarHorizontal.hpp"

#include "engine/animation/Ease.hpp"
#include "engine/animation/Tween.hpp"

namespace Ui {

using namespace engine;

Task<> FillBarHorizontal::SetBarSizeFromNormalized(float normalizedProgress, float duration, float delay,
                                                   Movement movement) {
    const float width = normalizedProgress * _fillBarSize.x;
    if (!_barImage)
        return {};
    if (duration == 0) {
        SetBarSizeForce(width);
        return {};
    }
    Motion<Vector2> motion = Resize(width, duration, delay);
    motion.SetEase(Ease::Linear);
    if (movement == Movement::BySpeed)
        motion.SetSpeedBased();
    return motion.Wait();
}

void FillBarHorizontal::SetBarSize(float size, float duration, float delay) {
    if (duration == 0)
        SetBarSizeForce(size);
    else
        Resize(size, duration, delay);
}

void FillBarHorizontal::SetBarSizeForce(float size) {
    Tweens::KillOf(_barImage->GetRect()); // it may still be on its way
    _barImage->GetRect().SetSizeDelta({size, _fillBarSize.y});
}

Motion<Vector2> FillBarHorizontal::Resize(float width, float duration, float delay) {
    Motion<Vector2> motion = ResizeTo(_barImage->GetRect(), {width, _fillBarSize.y}, duration);
    motion.SetDelay(delay).SetId("FillBarHorizontal " + _barImage->Holder().Name());
    return motion;
}

}
