#pragma once

#include "features/collections/IChestGiver.hpp"
#include "rewards/giveout/RewardsPayment.hpp"
#include "rewards/reveal/GameRewardsAnimationsPlayer.hpp"
#include "rewards/show/GiveoutRewardsState.hpp"

namespace Rewards {

// Takes what has been queued, and locks the input.
class GiveoutRewardsBootstrapState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<Ui::IPanelService> _panelService;
};

class GiveoutRewardsShowExistRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<GameRewardsAnimationsPlayer> _player;
    engine::Inject<Ui::IPanelService> _panelService;
};

class GiveoutRewardClaimBoosterRewards final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
};

// Has the chests opened one after the other.
class GiveoutRewardsClaimChestRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
    engine::Inject<Features::Collections::IChestGiver> _chestGiver;
};

class GiveoutRewardsCheckNextRewardsState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override;

    engine::Inject<RewardsPayment> _payment;
};

// Gives the game back to the player.
class GiveoutRewardsCompleteState final : public GiveoutRewardsState {
    engine::Task<> Apply(engine::CancellationToken token) override;
    std::optional<Foundation::StateType> Next() const override { return std::nullopt; }

    engine::Inject<Ui::IPanelService> _panelService;
};

}
