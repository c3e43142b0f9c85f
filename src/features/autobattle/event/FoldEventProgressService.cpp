#include "features/autobattle/event/FoldEventProgressService.hpp"

#include <algorithm>

namespace Features::AutoBattle {

void FoldEventProgressService::Initialize(const std::string& foldEventId, std::int64_t reachToOpenEvent) {
    _saved.FoldEventId = foldEventId;
    _reachToFinishProgress = float(reachToOpenEvent);
}

float FoldEventProgressService::CurrentProgress() const {
    return _reachToFinishProgress > 0 ? _saved.GoalOpenFoldEvent / _reachToFinishProgress : 1;
}

void FoldEventProgressService::IncreaseProgress(float countCardsToFold) {
    float& gathered = _saved.GoalOpenFoldEvent;
    gathered = std::clamp(gathered + countCardsToFold, 0.f, _reachToFinishProgress);
    if (gathered >= _reachToFinishProgress) {
        _saved.IsFoldEventOpen = true;
        _onFoldEventOpen.Raise(true);
    }
    _onUpdateProgress.Raise(CurrentProgress());
}

}
