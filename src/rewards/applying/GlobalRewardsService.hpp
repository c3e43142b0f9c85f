#pragma once

#include "engine/base/Registry.hpp"
#include "rewards/applying/RewardsPlayers.hpp"

namespace Rewards {

// Finds who pays a reward by its exact class. A feature with a currency of its own adds its player while it
// runs.
class GlobalRewardsService final : public engine::Object, public IGlobalRewardsService {
public:
    engine::Task<> ApplyReward(SharedReward rewardBase, bool useMultiplier,
                               Foundation::MetaData metaData) override;
    void Initialize() override;
    void ApplyReward(const RewardsList& dataRewards, bool useMultiplier,
                     const Foundation::MetaData& metaData) override;
    engine::Subscription AddRewardsPlayer(std::type_index type, IRewardsPlayer& rewardsPlayer) override;

private:
    MoneyRewardsPlayer _moneyPlayer;
    EnergyRewardsPlayer _energyPlayer;
    ShieldRewardsPlayer _shieldPlayer;
    LevelRewardsPlayer _levelPlayer;
    BoosterRewardsPlayer _boosterPlayer;
    FoldRewardsPlayer _foldPlayer;
    EventRewardsPlayer _eventPlayer;
    engine::Registry<std::type_index, IRewardsPlayer*> _players;
};

}
