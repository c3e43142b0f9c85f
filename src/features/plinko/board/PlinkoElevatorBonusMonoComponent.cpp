#include "features/plinko/board/PlinkoElevatorBonusMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

#include <cmath>

namespace Features::Plinko {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;
using Presentation::SoundType;

namespace {

// Degrees of the pointer for a full charge and an empty one.
constexpr float fullAngle = -90, emptyAngle = 90;

}

void PlinkoElevatorBonusMonoComponent::OnStarted() {
    Show(_dataService->SaveData().MainBonusViewSliderProgress);
}

float PlinkoElevatorBonusMonoComponent::GetCollisionPower() const {
    return _config->Bonuses.at(PlinkoBoostType::Elevator).PushPower;
}

int PlinkoElevatorBonusMonoComponent::SetProgress() {
    _soundsService->PlayAudio(SoundsGroupName::PlinkoEventMode, AudioClipName::PlinkoHitBonus,
                              SoundType::Sound);
    const PlinkoRound::Hit hit = _round->HitElevator();
    MoveTo(_dataService->SaveData().MainBonusViewSliderProgress, 0.25);
    if (hit.IsBonus)
        PlayBonus();
    else if (!IsActive())
        Tremble();
    return hit.Tickets;
}

void PlinkoElevatorBonusMonoComponent::Tremble() {
    _valueTween.Kill(Killing::Complete);
    _valueTween = PunchScale(*_bonusValueRoot, Vector3::All(0.4f), 0.5);
    _arrowTween.Kill(Killing::Complete);
    _arrowTween = PunchRotation(*_arrowTip, {0, 0, 4}, 1.5);
}

void PlinkoElevatorBonusMonoComponent::PlayBonus() {
    _soundsService->PlayAudio(SoundsGroupName::PlinkoEventMode, AudioClipName::PlinkoBonusComplete,
                              SoundType::Sound);
    _bonusActivateParticle->Play();
    _shine->SetAlpha(1);
    _valueTween.Kill(Killing::Complete);
    Sequence pulse;
    pulse.Append(ScaleTo(*_bonusValueRoot, 1.35f, 0.2).SetEase(Ease::OutBack));
    pulse.Append(ScaleTo(*_bonusValueRoot, 1.15f, 0.4).SetEase(Ease::InOutSine).SetLoops(40, Loop::Yoyo));
    pulse.LinkTo(*this);
    _valueTween = pulse;
}

void PlinkoElevatorBonusMonoComponent::ResetAnimation() {
    if (!IsActive())
        return;
    _bonusActivateParticle->Stop();
    FadeTo(*_shine, 0, 0.2);
    _valueTween.Kill();
    _valueTween = ScaleTo(*_bonusValueRoot, 1, 0.3).SetEase(Ease::InOutSine);
    MoveTo(PlinkoSaveData::FullElevator, 0.7);
}

void PlinkoElevatorBonusMonoComponent::MoveTo(float charge, double seconds) {
    _progressTween.Kill();
    _progressTween =
        Change<float>([this] { return _shown; }, [this](const float& value) { Show(value); }, charge, seconds)
            .SetEase(Ease::InOutSine)
            .LinkTo(*this);
}

void PlinkoElevatorBonusMonoComponent::Show(float charge) {
    _shown = charge;
    const float share = charge / PlinkoSaveData::FullElevator;
    _progress->GetMaterial().Arc = charge;
    _arrow->SetLocalAngles({0, 0, std::lerp(emptyAngle, fullAngle, share)});
}

}
