#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Features::Competitions {

// Ranks the player among the tournament's members.
class ITournamentService {
public:
    virtual ~ITournamentService() = default;
    virtual engine::Task<> Activate() = 0;
    virtual void IncreasePlayerScore(int count) = 0;
    virtual engine::Task<> ForceReset() = 0;
    virtual engine::Task<> ForceSetData(int points) = 0;
    virtual int GetCurrentPointsCount() const = 0;
    virtual void Construct(const std::string& tournamentId) = 0;
    virtual void SortMembers() = 0;
    virtual engine::Task<> Save() = 0;
    virtual engine::Event<>& PlayersWasSorted() = 0;
};

}
