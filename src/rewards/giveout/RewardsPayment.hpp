#pragma once

#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/giveout/IRewardsStorage.hpp"
#include "rewards/model/IEqualityService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

// Pays what was taken out of the storage, each entry once. One that fails takes nothing from the others.
class RewardsPayment final : public engine::Object {
public:
    // Ends when the server has answered. A chest pays what is in it.
    engine::Task<> Pay(StorageRewardData entry);
    engine::Task<> Pay(const RewardsGroup& entries);

private:
    engine::Task<> Apply(SharedReward reward, Foundation::MetaData metaData);

    engine::Inject<IRewardsStorage> _rewardsStorage;
    engine::Inject<IGlobalRewardsService> _globalRewardsService;
    engine::Inject<IEqualityService> _equalityService;
    engine::Inject<Wallet> _wallet;
};

}
