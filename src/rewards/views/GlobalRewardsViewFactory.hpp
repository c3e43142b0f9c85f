#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/config/Config.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "rewards/views/GlobalRewardsViewConfig.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"

namespace Rewards {

class GlobalRewardsViewFactory final : public engine::Object, public IGlobalRewardsViewFactory {
public:
    engine::Ref<RewardViewMonoComponent> Spawn(SharedReward reward, engine::SceneObject& root,
                                               const std::string& id) override;

private:
    // None for a class that has no view of its own.
    const engine::TemplateHandle* TemplateFor(const SharedReward& reward) const;
    void Size(RewardViewMonoComponent& view, const std::string& id) const;

    engine::Config<GlobalRewardsViewConfig> _config;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
