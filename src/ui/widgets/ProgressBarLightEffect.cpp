#include "ui/widgets/ProgressBarLightEffect.hpp"

#include "engine/animation/Motions.hpp"

#include <algorithm>

namespace Ui {

using namespace engine;

namespace {

constexpr Color Glow(float power) { return {1, 1, 1, power}; }

}

void ProgressBarLightEffect::Initialize(float effectPower) {
    if (_lightFillBar)
        _lightFillBar->SetColor(Glow(0));
    _effectPower = std::clamp(effectPower, 0.0f, 1.0f);
}

Task<> ProgressBarLightEffect::PlayEffect(float duration) {
    if (!_lightFillBar)
        return {};
    _effectSeq.Kill();
    Sequence sequence;
    sequence.Append(GlowTo(_effectPower, duration * 0.5f))
        .AppendInterval(duration)
        .Append(GlowTo(0, duration))
        .SetId("FillBarLightEffect " + _lightFillBar->Holder().Name())
        .LinkTo(_lightFillBar->Holder());
    _effectSeq = sequence;
    return sequence.Wait();
}

Tween ProgressBarLightEffect::GlowTo(float power, float duration) {
    return ChangeOf<float, Image>(
        *_lightFillBar, [](const Image& image) { return image.Alpha(); },
        [](Image& image, const float& value) { image.SetColor(Glow(value)); }, power, duration);
}

}
