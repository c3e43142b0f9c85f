#include "rewards/show/GiveoutRewardsStateMachine.hpp"

#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"
#include "rewards/show/GiveoutRewardsStates.hpp"

namespace Rewards {

GiveoutRewardsStateMachine::GiveoutRewardsStateMachine(engine::Scope* container)
    : InjectedStateMachine(*container) {
    Add<GiveoutRewardsBootstrapState>();
    Add<GiveoutRewardsShowExistRewardsState>();
    Add<GiveoutRewardClaimBoosterRewards>();
    Add<GiveoutRewardsClaimSoftRewards>();
    Add<GiveoutRewardsClaimChestRewardsState>();
    Add<GiveoutRewardsCheckNextRewardsState>();
    Add<GiveoutRewardsCompleteState>();
}

engine::Task<> GiveoutRewardsStateMachine::Play() {
    const std::shared_ptr<void> haste = _haste->Allow();
    _isPlaying = true;
    EnterState<GiveoutRewardsBootstrapState>();
    if (_isPlaying)
        co_await engine::While([this] { return _isPlaying; }, CancellationToken());
}

}
