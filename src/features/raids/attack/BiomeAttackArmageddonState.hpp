#pragma once

#include "features/raids/attack/BiomeAttackGameLoopState.hpp"

namespace Features::Raids {

// Bombs fall on all buildings at once, and no shield stops them. It pays like one hit.
class BiomeAttackArmageddonState final : public BiomeAttackGameLoopState {
private:
    engine::Task<> Play(engine::CancellationToken token) override;
    void Thunder(bool) override {} // of all together, before the first falls
};

}
