#pragma once

#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"

#include <map>
#include <string>

namespace Features::Plinko {

// Where the balls of one drop button fall, without anything coming of it.
struct PlinkoDrops {
    std::vector<int> Buckets; // balls in each
    std::vector<float> Seconds;
    int Bumps = 0;
    std::map<std::string, int> Rests; // by their places

    static PlinkoDrops Try(PlinkoSceneGameComponentsProvider& board, Markov::PlinkoChain& chain,
                           Markov::PlinkoProcessData& decision, int target, int count);
    std::string Text() const;
};

}
