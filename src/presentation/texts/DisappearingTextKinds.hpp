#pragma once

#include "engine/particles/ParticleSystem.hpp"
#include "presentation/texts/DisappearingText.hpp"

namespace Presentation {

// Beside a card: it grows steadily, however fast the game plays.
class DisappearingCardText final : public DisappearingText {
private:
    void PlayAnimation() override;

    BOOST_DESCRIBE_CLASS(DisappearingCardText, (DisappearingText), (), (), ())
};

// An amount that waits at its place until it is sent on to where it counts.
class DisappearingMoneyTextWithMoving final : public DisappearingText {
public:
    // In the frame in which the text was shown.
    void MoveToTarget(const engine::RectTransform& target);

private:
    void PlayAnimation() override;

    engine::Sequence _pop;

    BOOST_DESCRIBE_CLASS(DisappearingMoneyTextWithMoving, (DisappearingText), (), (), ())
};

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

// Tells the player something in passing.
class DisappearingWhiteInfoText final : public DisappearingText {
private:
    void PlayAnimation() override;

    engine::Ref<engine::RectTransform> _shakeTextRoot, _moveRectTransform;

    BOOST_DESCRIBE_CLASS(DisappearingWhiteInfoText, (DisappearingText), (), (),
                         (_shakeTextRoot, _moveRectTransform))
};

}
