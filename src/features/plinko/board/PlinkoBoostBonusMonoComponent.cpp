#include "features/plinko/board/PlinkoBoostBonusMonoComponent.hpp"

#include "engine/ui/Fades.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Plinko {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::SoundsGroupName;
using Presentation::SoundType;

void PlinkoBoostBonusMonoComponent::OnStarted() {
    ShowCharge(Charge(), 0);
    SetupReward();
}

float PlinkoBoostBonusMonoComponent::GetCollisionPower() const {
    return _config->Bonuses.at(PlinkoRound::KindOf(_indexBoost)).PushPower;
}

int PlinkoBoostBonusMonoComponent::SetProgress() {
    _soundsService->PlayAudio(SoundsGroupName::PlinkoEventMode, AudioClipName::PlinkoHitBoost,
                              SoundType::Sound);
    const bool wasActive = IsActive();
    const PlinkoRound::Hit hit = _round->HitBoost(_indexBoost);
    if (!hit.IsBonus)
        ShowCharge(Charge(), 0.25);
    else if (!wasActive)
        ActivateWithDelay();
    return hit.Tickets;
}

Task<> PlinkoBoostBonusMonoComponent::ActivateWithDelay() {
    const CancellationToken token = DestroyToken();
    co_await ShowCharge(0, 0.25).Wait(token);
    _round->ChargeBoost(_indexBoost);
    ShowCharge(Charge(), 0.2);
    _soundsService->PlayAudio(SoundsGroupName::PlinkoEventMode, AudioClipName::PlinkoBoostActivated,
                              SoundType::Sound);
    if (!_amountRewardText->GetText().starts_with('+')) // it may give the next one before this one has gone
        _amountRewardText->SetText("+ " + _amountRewardText->GetText());
    _activationParticle->Play();
    Sequence swelling;
    for (const float scale : {1.5f, 1.2f, 1.5f, 1.2f, 1.6f})
        swelling.Append(ScaleTo(*_rewardViewTransform, scale, 0.18).SetEase(Ease::InOutSine));
    co_await swelling.Wait(token);
    _rewardViewTransform->SetLocalScale(Vector3::All(0.3f));
    co_await SetupReward();
    co_await ScaleTo(*_rewardViewTransform, 1, 0.4).SetEase(Ease::OutBack).Wait(token);
}

Task<> PlinkoBoostBonusMonoComponent::SetupReward() {
    const Rewards::SharedReward reward = _boostRewardGiver->GetBoostReward(_indexBoost).Reward;
    _amountRewardText->SetText(Foundation::TextToLettersConverter::FormatValue(reward->Value(), 2));
    const SpriteHandle icon = co_await _iconService->Get(reward, DestroyToken());
    _rewardIcon->SetSprite(icon);
}

Motion<float> PlinkoBoostBonusMonoComponent::ShowCharge(float charge, double seconds) {
    return ChangeOf<float, SpriteRenderer>(
        *_progress, [](const SpriteRenderer& arc) { return arc.Materials().front()->Arc; },
        [](SpriteRenderer& arc, const float& value) { arc.GetMaterial().Arc = value; },
        std::clamp(charge, 0.f, PlinkoSaveData::FullBoost), seconds);
}

}
