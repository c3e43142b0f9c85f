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
    _rewardsStorage->GroupRewardsBy(rewardsShownTogether,
                                    dynamic_cast<GiveoutRewardsStateMachine&>(StateMachine()).CallId());
    if (_rewardsStorage->Groups().empty())
        co_return;
    const auto lock = co_await _panelService->OpenPanelWithPresenter<Ui::InputLockPanelPresenter>(
        PanelName::InputLockPanel);
    lock->Panel()->Holder().AddComponent<Ui::HurryOnTap>();
}

std::optional<StateType> GiveoutRewardsBootstrapState::Next() const {
    return _rewardsStorage->Groups().empty() ? StateType::Of<GiveoutRewardsCompleteState>()
                                             : StateType::Of<GiveoutRewardsShowExistRewardsState>();
}

}
