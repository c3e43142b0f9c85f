#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::Competitions {

// The running tournament.
class ITournamentGameContentEntity {
public:
    virtual ~ITournamentGameContentEntity() = default;
    // Queues what the player has won and lets the table show it.
    virtual engine::Task<> ShowRewardsForTournament() = 0;
};

}
