#pragma once

#include "features/plinko/states/PlinkoState.hpp"

namespace Features::Plinko {

// What the ball has won is the player's at once. The bar shows it, prize by prize, while he goes on.
class PlinkoProgressRewardsState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
