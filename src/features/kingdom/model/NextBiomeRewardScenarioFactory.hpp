#pragma once

#include "features/kingdom/INextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/model/BuildMetaNextBiomeRewardScenario.hpp"

namespace Features::Kingdom {

class NextBiomeRewardScenarioFactory final : public engine::Object, public INextBiomeRewardScenarioFactory {
public:
    engine::Share<BlackJack::IBlackJackCustomRewardsScenario> Create(Rewards::RewardsList rewards) override {
        return _container->Create<BuildMetaNextBiomeRewardScenario>(std::move(rewards));
    }

private:
    engine::Inject<engine::Scope> _container;
};

}
