#pragma once

#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"

#include <string>

namespace Features::Plinko {

// Where the balls of one drop button fall, without anything coming of it.
struct PlinkoDrops {
    std::vector<int> Buckets; // balls in each
    std::vector<float> Seconds;
    int Bumps = 0;

    static PlinkoDrops Try(PlinkoSceneGameComponentsProvider& board, Markov::PlinkoChain& chain,
                           Markov::PlinkoProcessData& decision, int target, int count);
    std::string Text() const;
};

}
