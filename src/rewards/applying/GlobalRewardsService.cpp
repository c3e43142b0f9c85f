/*
 * Routes each reward to the player registered for its class. Initialize has to run first, since
 * until then the registry lacks the built-in players and their rewards are only logged.
 */
#include "rewards/applying/GlobalRewardsService.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

void GlobalRewardsService::Initialize() {
    // The registry holds plain pointers to members of this object.
    _players.Keep(typeid(MoneyReward), &_moneyPlayer);
    _players.Keep(typeid(EnergyReward), &_energyPlayer);
    _players.Keep(typeid(ShieldsReward), &_shieldPlayer);
    _players.Keep(typeid(CrownReward), &_levelPlayer);
    _players.Keep(typeid(BoosterReward), &_boosterPlayer);
    // The lookup goes by exact class, so this reward needs its own entry even though it shares the
    // money player.
    _players.Keep(typeid(BlackJackReward), &_moneyPlayer);
    _players.Keep(typeid(FoldReward), &_foldPlayer);
    _players.Keep(typeid(EventReward), &_eventPlayer);
}

Task<> GlobalRewardsService::ApplyReward(SharedReward rewardBase, bool useMultiplier, MetaData metaData) {
    const RewardBase* reward = rewardBase.get();
    // Null is sorted out first, because typeid of a dereferenced null pointer throws.
    if (IRewardsPlayer* const* player = reward ? _players.Find(typeid(*reward)) : nullptr)
        return (*player)->ProcessReward(std::move(rewardBase), useMultiplier, std::move(metaData));
    Log::Gameplay::Warn("Unexpected reward to wallet {}", reward ? reward->Class().Name : "none");
    return {};
}

void GlobalRewardsService::ApplyReward(const RewardsList& dataRewards, bool useMultiplier,
                                       const MetaData& metaData) {
    for (const SharedReward& reward : dataRewards)
        ApplyReward(reward, useMultiplier, metaData);
}

Subscription GlobalRewardsService::AddRewardsPlayer(std::type_index type, IRewardsPlayer& rewardsPlayer) {
    // Checked before the registry changes, so a failed call leaves the present player in place.
    if (_players.Contains(type))
        throw std::logic_error(fmt::format("Rewards of the class {} have a player already", type.name()));
    return _players.Add(type, &rewardsPlayer);
}

}
