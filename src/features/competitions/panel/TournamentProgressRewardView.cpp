#include "features/competitions/panel/TournamentProgressRewardView.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::Competitions {

using namespace engine;

void TournamentProgressRewardView::Show(const TournamentProgressRewardData& reward, bool isNext) {
    _reward->Text()->SetText(""); // a chest has no amount
    _reward->InitializeWithIcon(reward.Reward);
    SetCompleted(reward.IsCompleted);
    if (_clicksHandlerUI)
        _touches = _clicksHandlerUI->PointerUp.Subscribe([this, score = reward.RequiredScore] {
            _hintTooltip->SpawnScoreHint(score, GetRect(), _pointsIcon, _hintText);
        });
    if (_plate && !reward.IsCompleted)
        _plate->SetSprite(isNext ? _nextPlate : _laterPlate);
}

void TournamentProgressRewardView::SetCompleted(bool isCompleted) {
    _completedTick->Holder().SetActive(isCompleted);
    if (_plate && isCompleted)
        _plate->SetSprite(_completedPlate);
}

Task<> TournamentProgressRewardView::PlayCompleted(CancellationToken token) {
    SetCompleted(true);
    if (const auto effect =
            _effectsService->GetEffect(Presentation::EffectName::TournamentProgressBarRewardEffect)) {
        effect->GetTransform().SetPosition(GetTransform().Position());
        effect->Play();
    }
    Sequence tick;
    tick.Append(ScaleTo(*_completedTick, 1.4f, 0.2).SetFrom(Vector3::All(0.4f)).SetEase(Ease::OutSine))
        .Join(PunchScale(GetTransform(), Vector3::All(0.15f), 0.4))
        .Append(ScaleTo(*_completedTick, 1, 0.3).SetEase(Ease::InSine))
        .LinkTo(Holder());
    co_await tick.Wait(std::move(token));
}

}
