#include "features/minislot/rules/MiniSlotResultLockerService.hpp"

namespace Features::MiniSlot {

void MiniSlotResultLockerService::NextTurn() {
    auto& locks = _dataService->SaveData().Locks;
    for (auto& [type, turns] : locks)
        --turns;
    std::erase_if(locks, [](const auto& lock) { return lock.second < 0; });
}

void MiniSlotResultLockerService::Lock(MiniSlotRewardType type) {
    const auto setup = std::ranges::find(_config->ComboLocks, type, &MiniSlotComboLockData::ResultType);
    if (setup != _config->ComboLocks.end() && setup->TurnsLockCount > 0)
        _dataService->SaveData().Locks.try_emplace(type, setup->TurnsLockCount);
}

}
