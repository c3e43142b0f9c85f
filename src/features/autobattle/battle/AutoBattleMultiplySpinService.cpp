#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"

namespace Features::AutoBattle {

void AutoBattleMultiplySpinService::Initialize() {
    _index = 0;
    _changed.Raise();
}

int AutoBattleMultiplySpinService::CurrentValue() const {
    return Steps().empty() ? 1 : Steps()[_index].Multiplier;
}

void AutoBattleMultiplySpinService::IncrementValue() {
    int next = _index + 1;
    while (next < int(Steps().size()) && !IsReached(next))
        ++next;
    _index = next < int(Steps().size()) ? next : 0;
    _changed.Raise();
}

void AutoBattleMultiplySpinService::UpdateValue() {
    for (int step = int(Steps().size()) - 1; step >= 0; --step)
        if (_wallet->FoldCurrency < CurrentValue() && IsReached(step))
            _index = step;
    _changed.Raise();
}

int AutoBattleMultiplySpinService::MaxBetIndex() const {
    int highest = 0;
    for (int step = 0; step < int(Steps().size()); ++step)
        if (IsReached(step))
            highest = step;
    return highest;
}

bool AutoBattleMultiplySpinService::IsMaxLevel() const {
    return _index >= MaxBetIndexCanEnable && _index >= MaxBetIndex();
}

}
