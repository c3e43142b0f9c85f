/*
 * Registers the steps of a give-out and plays them as one task to await. Prepare returns a
 * function for later; when called, it puts the look in use, enters the first state and waits until
 * the last one calls End.
 */
#include "rewards/show/GiveoutRewardsStateMachine.hpp"

#include "rewards/show/GiveoutRewardClaimBoosterRewards.hpp"
#include "rewards/show/GiveoutRewardsBootstrapState.hpp"
#include "rewards/show/GiveoutRewardsCheckNextRewardsState.hpp"
#include "rewards/show/GiveoutRewardsClaimChestRewardsState.hpp"
#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"
#include "rewards/show/GiveoutRewardsCompleteState.hpp"
#include "rewards/show/GiveoutRewardsShowExistRewardsState.hpp"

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

RewardsPanelPresenter& GiveoutRewardsStateMachine::Window() const {
    return _panelService->GetPanelPresenter<RewardsPanelPresenter>(Global::PanelName::RewardsPanel);
}

std::function<engine::Task<>()> GiveoutRewardsStateMachine::Prepare(std::string callId) {
    // The look is taken now and not at the start of playing, so one set up in between is left for
    // another give-out. The function holds this, so the machine has to outlive it.
    return [this, callId, look = Window().TakeLook()] { return Play(callId, look); };
}

engine::Task<> GiveoutRewardsStateMachine::Play(std::string callId, GiveoutLook look) {
    const std::shared_ptr<void> haste = _haste->Allow();
    Window().Use(std::move(look));
    _callId = std::move(callId);
    // Set before the first state is entered: a give-out that ends at once calls End inside
    // EnterState, and setting it afterwards would leave Play waiting.
    _isPlaying = true;
    EnterState<GiveoutRewardsBootstrapState>();
    if (_isPlaying)
        co_await engine::While([this] { return _isPlaying; }, CancellationToken());
}

}
