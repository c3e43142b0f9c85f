#include "features/autobattle/event/FoldEventProgressService.hpp"

#include <algorithm>

namespace Features::AutoBattle {

void FoldEventProgressService::Initialize(const std::string& foldEventId, std::int64_t reachToOpenEvent) {
    _saved.FoldEventId = foldEventId;
    _reachToFinishProgress = float(reachToOpenEvent);
    _hands = BlackJack::OnHandPaid(*_questService, *_gameModesService,
                                   [this](const BlackJack::HandPrize& prize) { CountHand(prize); });
}

void FoldEventProgressService::CountHand(const BlackJack::HandPrize& prize) {
    if (prize.Outcome != BlackJack::HandOutcome::FoldCurrency)
        return;
    Gather(float(prize.Bet));
    _saveLoadService->Save();
}

float FoldEventProgressService::CurrentProgress() const {
    return _reachToFinishProgress > 0 ? _saved.GoalOpenFoldEvent / _reachToFinishProgress : 1;
}

void FoldEventProgressService::IncreaseProgress(float countCardsToFold) {
    Gather(countCardsToFold);
    ShowProgress();
}

void FoldEventProgressService::Gather(float countCardsToFold) {
    float& gathered = _saved.GoalOpenFoldEvent;
    gathered = std::clamp(gathered + countCardsToFold, 0.f, _reachToFinishProgress);
    _saved.IsFoldEventOpen |= gathered >= _reachToFinishProgress;
}

void FoldEventProgressService::ShowProgress() {
    if (_saved.IsFoldEventOpen)
        _onFoldEventOpen.Raise(true);
    _onUpdateProgress.Raise(CurrentProgress());
}

}
