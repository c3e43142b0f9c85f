#pragma once

#include "features/raids/attack/BiomeAttackGameLoopState.hpp"
#include "features/raids/raid/Raid.hpp"

namespace Features::Raids {

// Bombs fall on all buildings at once, and no shield stops them. It pays like one hit.
class BiomeAttackArmageddonState final : public BiomeAttackGameLoopState {
private:
    engine::Task<> Play(engine::CancellationToken token) override;
    engine::Inject<Raid> _raid;
};

}
