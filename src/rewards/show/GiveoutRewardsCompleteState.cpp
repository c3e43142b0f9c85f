/*
 * Ends a give-out: hides the input lock panel, resets the look and tells the state machine that it
 * is over.
 */
#include "rewards/show/GiveoutRewardsCompleteState.hpp"

#include "engine/base/AtEnd.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "rewards/show/GiveoutRewardsStateMachine.hpp"

namespace Rewards {

using namespace engine;
using Global::PanelName;

Task<> GiveoutRewardsCompleteState::Apply(CancellationToken) {
    // Runs however the method is left, so the machine's Play stops waiting even if a panel call
    // throws.
    const AtEnd ended([this] { dynamic_cast<GiveoutRewardsStateMachine&>(StateMachine()).End(); });
    _panelService->HidePanelForce(PanelName::InputLockPanel);
    _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel).ResetGiveoutSettings();
    return {};
}

}
