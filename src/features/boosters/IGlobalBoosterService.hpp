#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/BoosterType.hpp"

namespace Rewards {
struct BoosterReward;
}

namespace Features::Boosters {

class IGlobalBoosterService {
public:
    virtual ~IGlobalBoosterService() = default;
    // How long the booster of this row runs in the current kingdom.
    virtual engine::TimeSpan GetTimeFor(BoosterType boosterType, const std::string& id) = 0;
    virtual std::string GetTypeFor(BoosterType boosterType, const std::string& id) = 0;
    // Starts the booster or lengthens the running one.
    virtual engine::Task<> Activate(const Rewards::BoosterReward& reward) = 0;
};

}
