#include "presentation/texts/DisappearingTextWithTitle.hpp"

#include "engine/animation/Motions.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Presentation {

using namespace engine;

void DisappearingTextWithTitle::PlayAnimation() {
    for (const auto& particles : _startEffectParticles)
        particles->Play();
    CameraService().ResetPosition();
    Ui::TweenExtensions::DoShakeX(CameraService().MainCamera()->GetTransform(), 0.8f, 0.2f, 14);

    const double time = AnimationTime() * 1.8;
    PlayRiseToPlace(*_moveRectTransform, time, Fade(0.3 * time).SetEase(_fadeAnimationCurve));
    _textScaleRoot->SetLocalScale({});
    Sequence swing;
    swing.Append(ScaleTo(*_textScaleRoot, DefaultScale(), 0.1 * time).SetEase(Ease::OutBack))
        .Insert(0, PunchScale(*_shakeTextRoot, {0.3f, 0.3f, 0}, 0.8 * time, 7, 1))
        .Insert(0, PunchRotation(*_shakeTextRoot, {0, 0, -5}, 0.9 * time, 4, 1))
        .Insert(0, PunchScale(*_titleRoot, {0.2f, 0.2f, 0}, 0.9 * time, 5, 1));
    PlayShake(swing);
}

}
