#pragma once

#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/giveout/IRewardsStorage.hpp"
#include "rewards/wallet/Account.hpp"

namespace Rewards {

// Pays what was taken out of the storage, each entry once. One that fails takes nothing from the others: it
// stays in the save, and comes to the player after the next start.
class RewardsPayment final : public engine::Object {
public:
    // Ends when the server has answered. A chest pays the coins and energy in it. What the player is shown
    // for an entry may be handed along: it is paid when he has seen that, or his purse would tell it first.
    engine::Task<> Pay(StorageRewardData entry, engine::Task<> show = {});
    engine::Task<> Pay(const RewardsGroup& entries, const engine::Task<>& show = {});

private:
    // Whether the player has it.
    engine::Task<bool> Apply(SharedReward reward, Foundation::MetaData metaData);
    engine::Task<bool> ApplyInner(std::shared_ptr<const ChestReward> chest, std::string callId);
    engine::Task<> ApplyPatiently(SharedReward reward, Foundation::MetaData metaData);

    engine::Inject<IRewardsStorage> _rewardsStorage;
    engine::Inject<IGlobalRewardsService> _globalRewardsService;
};

}
