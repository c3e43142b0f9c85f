/*
 * Builds a reveal from the look of the running give-out and the first group in the storage, and
 * has it played. The rewards are just read here; later steps take and pay them.
 */
#include "rewards/show/GiveoutRewardsShowExistRewardsState.hpp"

#include "rewards/show/GiveoutRewardClaimBoosterRewards.hpp"
#include "rewards/views/IsAnyOf.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;
using Foundation::StateType;
using Global::PanelName;

Task<> GiveoutRewardsShowExistRewardsState::Apply(CancellationToken token) {
    const auto& look =
        _panelService->GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel).Current();
    RewardsReveal reveal{.SpawnType = look.SpawnType, .GiftType = look.GiftType, .AreKnown = look.AreKnown};
    for (const StorageRewardData& entry : _rewardsStorage->Groups().front()) {
        reveal.Rewards.push_back(entry.Reward);
        // A single exchanged reward makes the whole group count as not known.
        reveal.AreKnown &= !entry.IsExchanged;
    }
    // With DontShow, one chest in the group is enough; with Show it stays false whatever the group
    // holds.
    reveal.LeadsToChests = look.CurrencyViewType == RewardsPanelCurrencyViewType::DontShow &&
                           std::ranges::any_of(reveal.Rewards, IsAnyOf<ChestReward>);
    return _player->Play(std::move(reveal), std::move(token));
}

std::optional<StateType> GiveoutRewardsShowExistRewardsState::Next() const {
    return StateType::Of<GiveoutRewardClaimBoosterRewards>();
}

}
