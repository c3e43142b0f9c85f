#include "features/progression/achievements/AchievementQuestRowMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::Progression {

using namespace engine;

void AchievementQuestRowMonoComponent::OnCreated() {
    _click = _claimButton->Clicked.Subscribe([this] {
        _claimButton->SetInteractable(false);
        ClaimTapped.Raise();
    });
}

void AchievementQuestRowMonoComponent::Show(const AchievementQuestModel& quest) {
    const auto& look = quest.IsReceived ? _received : quest.IsCompleted && quest.IsOpened ? _done : _open;
    for (const auto& each : {_open, _done, _received})
        each->Holder().SetActive(each == look);
    look->Show(quest);
    if (look == _done)
        Invite();
}

void AchievementQuestRowMonoComponent::Invite() {
    _invitation = ScaleTo(_claimButton->GetTransform(), 0.97f, 0.47)
                      .SetFrom(Vector3::All(1.03f))
                      .SetEase(Ease::InOutSine)
                      .SetLoops(-1, Loop::Yoyo);
}

Task<> AchievementQuestRowMonoComponent::PlayClaim(CancellationToken token) {
    _invitation.Kill();
    if (const auto flash = _effectsService->GetEffect(Presentation::EffectName::CompleteFlashEffect)) {
        flash->GetTransform().SetPosition(_claimButton->GetTransform().Position());
        flash->Play();
    }
    Sequence pump;
    pump.Append(ScaleTo(_claimButton->GetTransform(), 1.1f, 0.11).SetEase(Ease::OutSine))
        .Append(ScaleTo(_claimButton->GetTransform(), 1, 0.26).SetEase(Ease::InOutSine))
        .LinkTo(Holder());
    return pump.Wait(std::move(token));
}

}
