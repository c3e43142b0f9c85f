#include "rewards/views/GlobalRewardsViewService.hpp"

namespace Rewards {

engine::Task<> GlobalRewardsViewService::WarmUp(engine::CancellationToken token) {
    token.ThrowIfCancelled();
    for (const auto view :
         {&GlobalRewardsViewConfig::MoneyContainer, &GlobalRewardsViewConfig::EnergyContainer,
          &GlobalRewardsViewConfig::BoosterContainer, &GlobalRewardsViewConfig::ChestContainer,
          &GlobalRewardsViewConfig::CurrenciesContainer, &GlobalRewardsViewConfig::ShineContainer})
        ((*_config).*view).Original();
    co_return;
}

}
