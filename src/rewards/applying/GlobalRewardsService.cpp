#include "rewards/applying/GlobalRewardsService.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

void GlobalRewardsService::Initialize() {
    AddRewardsPlayer(typeid(MoneyReward), _moneyPlayer);
    AddRewardsPlayer(typeid(EnergyReward), _energyPlayer);
    AddRewardsPlayer(typeid(ShieldsReward), _shieldPlayer);
    AddRewardsPlayer(typeid(CrownReward), _levelPlayer);
    AddRewardsPlayer(typeid(BoosterReward), _boosterPlayer);
    AddRewardsPlayer(typeid(BlackJackReward), _moneyPlayer);
    AddRewardsPlayer(typeid(FoldReward), _foldPlayer);
}

Task<> GlobalRewardsService::ApplyReward(SharedReward rewardBase, bool useMultiplier, MetaData metaData) {
    const RewardBase* reward = rewardBase.get();
    const auto player = reward ? _players.find(typeid(*reward)) : _players.end();
    if (player != _players.end())
        return player->second->ProcessReward(std::move(rewardBase), useMultiplier, std::move(metaData));
    Log::Gameplay::Warn("Unexpected reward to wallet {}", reward ? reward->Class().Name : "none");
    return {};
}

void GlobalRewardsService::ApplyReward(const RewardsList& dataRewards, bool useMultiplier,
                                       const MetaData& metaData) {
    for (const SharedReward& reward : dataRewards)
        ApplyReward(reward, useMultiplier, metaData);
}

void GlobalRewardsService::AddRewardsPlayer(std::type_index type, IRewardsPlayer& rewardsPlayer) {
    if (!_players.try_emplace(type, &rewardsPlayer).second)
        throw std::logic_error(fmt::format("Rewards of the class {} have a player already", type.name()));
}

}
