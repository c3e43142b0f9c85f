#pragma once

#include "engine/config/Config.hpp"
#include "features/plinko/states/PlinkoState.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::Plinko {

// The last prize of a stage is won: the player gets all that is in the bag, and the next stage begins.
class PlinkoReloadGameState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

}
