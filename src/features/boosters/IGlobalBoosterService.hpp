#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "features/boosters/kinds/BoosterType.hpp"

#include <string>

namespace Rewards {
struct BoosterReward;
}

namespace Features::Boosters {

class IBoosterService;

// Starts boosters, and tells which of them run.
class IGlobalBoosterService {
public:
    virtual ~IGlobalBoosterService() = default;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    // Starts a booster, or adds its time to the running one. Ends when that is saved. The id names this one
    // activation for ever: asked for again after a restart, it adds nothing. An empty one is always new.
    virtual engine::Task<> Activate(Rewards::BoosterReward reward, std::string id) = 0;
    // None while no such booster runs.
    virtual engine::Ref<IBoosterService> GetService(BoosterType boosterType) const = 0;
    virtual void Deactivate(BoosterType boosterType) = 0;
    virtual bool IsBoosterActive(BoosterType boosterType) const = 0;
    // How long the booster of this row runs in the current kingdom.
    virtual engine::TimeSpan GetTimeFor(BoosterType boosterType, const std::string& id) = 0;
    virtual std::string GetTypeFor(BoosterType boosterType, const std::string& id) = 0;
};

}
