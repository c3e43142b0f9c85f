#pragma once

#include "rewards/applying/RewardsPlayers.hpp"

#include <map>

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
    void AddRewardsPlayer(std::type_index type, IRewardsPlayer& rewardsPlayer) override;
    void RemoveEventRewardsPlayer(std::type_index type) override { _players.erase(type); }

private:
    MoneyRewardsPlayer _moneyPlayer;
    EnergyRewardsPlayer _energyPlayer;
    ShieldRewardsPlayer _shieldPlayer;
    LevelRewardsPlayer _levelPlayer;
    BoosterRewardsPlayer _boosterPlayer;
    FoldRewardsPlayer _foldPlayer;
    std::map<std::type_index, IRewardsPlayer*> _players;
};

}
