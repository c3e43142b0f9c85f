#pragma once

#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

namespace Features::MiniSlot {

// The same for a player who doesn't know the machine: a hand shows him the spin button.
class MiniSlotTutorialWaitForSpinState final : public MiniSlotWaitSpinState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
