#include "presentation/texts/DisappearingTextKinds.hpp"

#include "ui/extensions/TweenExtensions.hpp"

namespace Presentation {

using namespace engine;

void DisappearingCardText::PlayAnimation() {
    const double time = PlainAnimationTime();
    PlayRise(time, 0.7 * time);
    ScaledRoot().SetLocalScale(Vector3::All(DefaultScale()));
    Sequence growth;
    growth.Append(GrowToEnd(0.8 * time)).Join(ShakeRotation(ScaledRoot(), 0.5 * time, {0, 0, 5}));
    growth.OnComplete([this] { Release(); });
    PlayShake(growth);
}

void DisappearingMoneyTextWithMoving::PlayAnimation() {
    const double time = PlainAnimationTime();
    PlayRise(time, time);
    _pop = StandardPop(time);
    PlayShake(_pop);
}

void DisappearingMoneyTextWithMoving::MoveToTarget(const RectTransform& target) {
    _pop.Append(MoveAnchoredTo(GetRect(), target.AnchoredPosition(), 0.2).SetEase(Ease::Linear))
        .OnComplete([this] { Release(); });
}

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

void DisappearingWhiteInfoText::PlayAnimation() {
    ScaledRoot().SetLocalScale(Vector3::All(DefaultScale()));
    const double time = AnimationTime() * 1.8;
    PlayRiseToPlace(*_moveRectTransform, time, Fade(0.3 * time).SetEase(Ease::InOutSine));
    Sequence swing;
    swing.Append(PunchScale(*_shakeTextRoot, {0.2f, 0.2f, 0}, 0.8 * time, 7, 1))
        .Join(PunchRotation(*_shakeTextRoot, {0, 0, -1}, 0.9 * time, 4, 1));
    PlayShake(swing);
}

}
