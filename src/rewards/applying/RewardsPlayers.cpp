/*
 * Turns a reward into a change of one balance, through the wallet or the service that owns it.
 * Money, energy and crowns can grow with the bet, and Amount does that sum for all three. Shields,
 * boosters, fold and event currency ignore the flag.
 */
#include "rewards/applying/RewardsPlayers.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Features::BlackJack::INextDeckStorage;
using Foundation::MetaData;

namespace {

std::int64_t Amount(const SharedReward& reward, bool useMultiplier,
                    const Inject<INextDeckStorage>& nextDeckStorage) {
    // A reward of 200 with a multiplier of 3 gives 600. The multiplier is read when the reward is
    // applied, not when it was created.
    return useMultiplier ? reward->Value() * nextDeckStorage->GetMultiplierData().RewardMultiplier
                         : reward->Value();
}

}

Task<> MoneyRewardsPlayer::ProcessReward(SharedReward reward, bool useMultiplier, MetaData metaData) {
    return _wallet->Money.Add(Amount(reward, useMultiplier, _nextDeckStorage), std::move(metaData));
}

Task<> EnergyRewardsPlayer::ProcessReward(SharedReward reward, bool useMultiplier, MetaData metaData) {
    // An amount of 0 ends here, without a call to the energy service.
    if (const std::int64_t amount = Amount(reward, useMultiplier, _nextDeckStorage))
        co_await _energyService->AddEnergy(amount, std::move(metaData));
}

Task<> ShieldRewardsPlayer::ProcessReward(SharedReward reward, bool, MetaData metaData) {
    return _shieldsService->AddShields(reward->Value(), std::move(metaData));
}

Task<> LevelRewardsPlayer::ProcessReward(SharedReward reward, bool useMultiplier, MetaData metaData) {
    return _countBuildingsService->AddCrowns(Amount(reward, useMultiplier, _nextDeckStorage),
                                             std::move(metaData));
}

Task<> BoosterRewardsPlayer::ProcessReward(SharedReward reward, bool, MetaData metaData) {
    // Looked up with Find because a game may run without boosters; the reward is then logged and
    // dropped.
    if (auto* boosters = _globalBoosterService.Find())
        return boosters->Activate(dynamic_cast<const BoosterReward&>(*reward), std::move(metaData.CallId));
    Log::Gameplay::Warn("No boosters run in this game, the reward {} is skipped", reward->BreedReward());
    return {};
}

Task<> FoldRewardsPlayer::ProcessReward(SharedReward reward, bool, MetaData metaData) {
    return _wallet->FoldCurrency.Add(reward->Value(), std::move(metaData));
}

Task<> EventRewardsPlayer::ProcessReward(SharedReward reward, bool, MetaData metaData) {
    Account* running = _wallet->EventAccount();
    // Asked anew for each reward, so the currency goes to the running event's account as soon as
    // there is one, and to _leftover otherwise.
    return (running ? *running : _leftover).Add(reward->Value(), std::move(metaData));
}

}
