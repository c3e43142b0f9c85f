#include "features/hunt/DuckHuntRuntimeService.hpp"

namespace Features::Hunt {

DuckHuntShotReward DuckHuntRuntimeService::Shoot() {
    DuckHuntShotReward reward;
    if (!RewardsScenario.empty()) {
        reward = RewardsScenario.front();
        RewardsScenario.pop_front();
    }
    ++_attempts;
    _hits += reward.has_value();
    _reward += reward.value_or(0);
    return reward;
}

}
