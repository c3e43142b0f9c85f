/*
 * Defines several states of a give-out, which lead to one another through Next: grouping and
 * locking, showing, boosters, chests, then the next group or the end. The soft rewards come
 * between boosters and chests and are just named here as a successor. The states hand their data
 * on through the rewards storage, where a paying step takes its rewards out before it pays them.
 */
#include "rewards/show/GiveoutRewardsStates.hpp"

#include "engine/base/AtEnd.hpp"
#include "rewards/reveal/HurryOnTap.hpp"
#include "rewards/show/GiveoutRewardsClaimSoftRewards.hpp"
#include "rewards/show/GiveoutRewardsStateMachine.hpp"
#include "rewards/views/IsAnyOf.hpp"
#include "ui/loading/InputLockPanel.hpp"

namespace Rewards {

using namespace engine;
using Foundation::StateType;
using Global::PanelName;

namespace {

constexpr std::size_t rewardsShownTogether = 16;

}

Task<> GiveoutRewardsBootstrapState::Apply(CancellationToken) {
    _rewardsStorage->GroupRewardsBy(rewardsShownTogether);
    // With nothing to give, no lock is opened, and Next leads straight to the end.
    if (_rewardsStorage->Groups().empty())
        co_return;
    const auto lock = co_await _panelService->OpenPanelWithPresenter<Ui::InputLockPanelPresenter>(
        PanelName::InputLockPanel);
    lock->Panel()->Holder().AddComponent<HurryOnTap>();
}

std::optional<StateType> GiveoutRewardsBootstrapState::Next() const {
    // Goes by the storage, so a lock that failed to open doesn't keep the rewards from being
    // shown.
    return _rewardsStorage->Groups().empty() ? StateType::Of<GiveoutRewardsCompleteState>()
                                             : StateType::Of<GiveoutRewardsShowExistRewardsState>();
}

Task<> GiveoutRewardsShowExistRewardsState::Apply(CancellationToken token) {
    const auto& panel = _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel);
    RewardsReveal reveal{.SpawnType = panel.SpawnType, .GiftType = panel.GiftType};
    // The entries stay in the group, as the paying steps have yet to take them.
    for (const StorageRewardData& entry : _rewardsStorage->Groups().front())
        reveal.Rewards.push_back(entry.Reward);
    return _player->Play(std::move(reveal), std::move(token));
}

std::optional<StateType> GiveoutRewardsShowExistRewardsState::Next() const {
    return StateType::Of<GiveoutRewardClaimBoosterRewards>();
}

Task<> GiveoutRewardClaimBoosterRewards::Apply(CancellationToken) {
    // What is taken here is gone from the group, so the check at its end doesn't pay it a second
    // time.
    return _payment->Pay(_rewardsStorage->TakeFromGroup(IsAnyOf<BoosterReward>));
}

std::optional<StateType> GiveoutRewardClaimBoosterRewards::Next() const {
    return StateType::Of<GiveoutRewardsClaimSoftRewards>();
}

Task<> GiveoutRewardsClaimChestRewardsState::Apply(CancellationToken) {
    const RewardsGroup chests = _rewardsStorage->TakeFromGroup(IsAnyOf<ChestReward>);
    if (chests.empty())
        return {};
    auto* chestGiver = _chestGiver.Find();
    // Find may give nothing; the chests are then paid with an empty task in place of their
    // opening.
    return _payment->Pay(chests, chestGiver ? chestGiver->OpenChests(chests) : Task<>());
}

std::optional<StateType> GiveoutRewardsClaimChestRewardsState::Next() const {
    return StateType::Of<GiveoutRewardsCheckNextRewardsState>();
}

// A step that failed has left something.
Task<> GiveoutRewardsCheckNextRewardsState::Apply(CancellationToken) {
    const RewardsGroup rest = _rewardsStorage->TakeFromGroup([](const SharedReward&) { return true; });
    // The group goes before its rest is paid. If that payment fails, Next already sees the
    // following group and doesn't show this one again.
    _rewardsStorage->RemoveGroup();
    return _payment->Pay(rest);
}

std::optional<StateType> GiveoutRewardsCheckNextRewardsState::Next() const {
    return _rewardsStorage->Groups().empty() ? StateType::Of<GiveoutRewardsCompleteState>()
                                             : StateType::Of<GiveoutRewardsShowExistRewardsState>();
}

Task<> GiveoutRewardsCompleteState::Apply(CancellationToken) {
    // Calls End however the method is left, so a panel call that throws can't keep the machine
    // waiting.
    const AtEnd ended([this] { dynamic_cast<GiveoutRewardsStateMachine&>(StateMachine()).End(); });
    // Also reached when there was nothing to give and this give-out opened no lock.
    _panelService->HidePanelForce(PanelName::InputLockPanel);
    _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel).ResetGiveoutSettings();
    return {};
}

}
