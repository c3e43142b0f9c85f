#pragma once

#include "rewards/model/RewardBase.hpp"

#include "engine/base/Ref.hpp"

namespace Features::BlackJack {
class IBlackJackCustomRewardsScenario;
}

namespace Features::Kingdom {

class INextBiomeRewardScenarioFactory {
public:
    virtual ~INextBiomeRewardScenarioFactory() = default;
    // Gives these rewards for a finished kingdom when the player next comes to the table.
    virtual engine::Share<BlackJack::IBlackJackCustomRewardsScenario>
    Create(Rewards::RewardsList rewards) = 0;
};

}
