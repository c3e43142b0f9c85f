#include "features/plinko/panel/PlinkoProgressRewardViewMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Plinko {

using namespace engine;

void PlinkoProgressRewardViewMonoComponent::Show(const PlinkoProgressRewardData& prize,
                                                 const PlinkoSaveData& record) {
    _reward->InitializeWithIcon(prize.Reward);
    if (prize.IsCompleted)
        return SetCompleted();
    _touches = _clicksHandlerUI->PointerUp.Subscribe([this, score = prize.RequiredScore, &record] {
        _hintTooltip->SpawnScoreHint(std::max(score - record.AmountTickets, 0), GetRect(), _ticketIcon,
                                     _hintText);
    });
}

void PlinkoProgressRewardViewMonoComponent::SetCompleted() {
    _touches.End();
    _reward->Icon()->Holder().SetActive(false);
    _completedTick->Holder().SetActive(true);
}

Task<> PlinkoProgressRewardViewMonoComponent::PlayCompleted(CancellationToken token) {
    SetCompleted();
    Sequence stamp;
    stamp.Append(FadeTo(*_completedTick, 1, 0.2).SetFrom(0));
    stamp.Append(ScaleTo(_completedTick->GetTransform(), 1, 0.33).SetFrom(Vector3::All(1.3f)));
    co_await stamp.Wait(token);
}

}
