#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "presentation/texts/DisappearingText.hpp"

namespace Presentation {

// The largest wins: an amount below a title, with sparks and a shaken screen.
class DisappearingTextWithTitle final : public DisappearingText {
private:
    void PlayAnimation() override;

    engine::Ref<engine::RectTransform> _shakeTextRoot, _textScaleRoot, _moveRectTransform, _titleRoot;
    engine::Curve _fadeAnimationCurve = engine::Curve::Smooth();
    std::vector<engine::Ref<engine::ParticleSystem>> _startEffectParticles;

    BOOST_DESCRIBE_CLASS(DisappearingTextWithTitle, (DisappearingText), (), (),
                         (_shakeTextRoot, _textScaleRoot, _moveRectTransform, _titleRoot, _fadeAnimationCurve,
                          _startEffectParticles))
};

}
