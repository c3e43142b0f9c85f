#pragma once

#include "engine/tasks/Task.hpp"
#include "rewards/kinds/GameModeType.hpp"

namespace Presentation {

// The flight from the blackjack table into a bonus mode.
class IGameModeStartEffect {
public:
    virtual ~IGameModeStartEffect() = default;
    virtual engine::Task<> RunAnimation(Rewards::GameModeType gameMode) = 0;
};

}
