/*
 * Starts a give-out: has the queued rewards grouped and, if there are any, makes sure the input
 * lock panel is open and adds HurryOnTap to it. With no groups it opens nothing and goes straight
 * to the complete state.
 */
#include "rewards/show/GiveoutRewardsBootstrapState.hpp"

#include "rewards/show/GiveoutRewardsCompleteState.hpp"
#include "rewards/show/GiveoutRewardsShowExistRewardsState.hpp"
#include "rewards/show/GiveoutRewardsStateMachine.hpp"
#include "ui/components/HurryOnTap.hpp"
#include "ui/loading/InputLockPanel.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;
using Global::PanelName;

namespace {

constexpr std::size_t rewardsShownTogether = 16;

}

Task<> GiveoutRewardsBootstrapState::Apply(CancellationToken) {
    // The cast is by reference, so under another state machine it would throw std::bad_cast.
    _rewardsStorage->GroupRewardsBy(rewardsShownTogether,
                                    dynamic_cast<GiveoutRewardsStateMachine&>(StateMachine()).CallId());
    if (_rewardsStorage->Groups().empty())
        co_return;
    if (!_panelService->IsOpen(PanelName::InputLockPanel)) // or a mode is just opening
        co_await _panelService->OpenPanelWithPresenter<Ui::InputLockPanelPresenter>(
            PanelName::InputLockPanel);
    _panelService->GetPanel(PanelName::InputLockPanel)->Holder().AddComponent<Ui::HurryOnTap>();
}

std::optional<StateType> GiveoutRewardsBootstrapState::Next() const {
    // Goes by the storage and not by how Apply ended: if the lock fails to open, the rewards are
    // still shown.
    return _rewardsStorage->Groups().empty() ? StateType::Of<GiveoutRewardsCompleteState>()
                                             : StateType::Of<GiveoutRewardsShowExistRewardsState>();
}

}
