#pragma once

#include "features/minislot/rules/MiniSlotRuntimeDataService.hpp"

namespace Features::MiniSlot {

// Keeps a symbol away for some spins. That is saved, so nobody gets more of them by coming anew.
class MiniSlotResultLockerService final : public engine::Object {
public:
    // Before each draw.
    void NextTurn();
    bool IsInLock(MiniSlotRewardType type) const { return _dataService->SaveData().Locks.contains(type); }
    // One that is locked already stays so for as long as it was.
    void Lock(MiniSlotRewardType type);

private:
    engine::Config<MiniSlotResultLockerConfig> _config;
    engine::Inject<MiniSlotRuntimeDataService> _dataService;
};

}
