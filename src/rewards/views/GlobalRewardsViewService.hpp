#pragma once

#include "engine/config/Config.hpp"
#include "rewards/IGlobalRewardsViewService.hpp"
#include "rewards/views/GlobalRewardsViewConfig.hpp"

namespace Rewards {

class GlobalRewardsViewService final : public engine::Object, public IGlobalRewardsViewService {
public:
    engine::Task<> WarmUp(engine::CancellationToken token) override;

private:
    engine::Config<GlobalRewardsViewConfig> _config;
};

}
