#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"

namespace Features::MiniSlot {

// What the symbol brings.
class MiniSlotRewardSpinState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
