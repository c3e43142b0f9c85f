#pragma once

#include "features/minislot/mode/MiniSlotTakeWinState.hpp"

namespace Features::MiniSlot {

// The machine is its usual self again.
class MiniSlotExitBonusGameState final : public MiniSlotTakeWinState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
