#include "rewards/views/RewardViews.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "rewards/views/GlobalRewardsViewContainer.hpp"
#include "rewards/views/GlobalRewardsViewFactory.hpp"
#include "rewards/views/GlobalRewardsViewService.hpp"
#include "rewards/views/RewardValueCounterMonoComponent.hpp"

namespace Rewards {

void InstallRewardViews(engine::Scope& scope) {
    scope.Bind<GlobalRewardsViewService, IGlobalRewardsViewService>();
    scope.Bind<GlobalRewardsViewFactory, IGlobalRewardsViewFactory>();
}

void AddRewardViews() {
    Balance::BalanceTables::Add<GlobalRewardsViewContainer>();
    engine::ComponentTypes::Add<RewardValueCounterMonoComponent, RewardViewMonoComponent>();
}

}
