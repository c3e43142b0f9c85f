#pragma once

#include "features/plinko/states/PlinkoState.hpp"

namespace Features::Plinko {

// What the ball has won is the player's at once, and then the bar shows it, prize by prize.
class PlinkoProgressRewardsState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> Show(std::vector<PlinkoLadderPass> passes, engine::CancellationToken token);
};

}
