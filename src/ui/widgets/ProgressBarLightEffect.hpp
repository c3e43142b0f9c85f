#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"

namespace Ui {

// The glow that flashes over a bar when it has grown.
class ProgressBarLightEffect {
public:
    ProgressBarLightEffect() = default;
    explicit ProgressBarLightEffect(engine::Ref<engine::Image> lightFillBar)
        : _lightFillBar(std::move(lightFillBar)) {}
    // From 0 to 1.
    void Initialize(float effectPower);
    // Lasts two and a half times the duration.
    engine::Task<> PlayEffect(float duration);

private:
    engine::Tween GlowTo(float power, float duration);

    engine::Ref<engine::Image> _lightFillBar;
    engine::Tween _effectSeq;
    float _effectPower = 0;
};

}
