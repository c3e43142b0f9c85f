#include "rewards/model/MergerRewardsService.hpp"

#include <algorithm>

namespace Rewards {

namespace {

std::int64_t* MergeableAmount(RewardBase* reward) {
    if (auto* money = dynamic_cast<MoneyReward*>(reward))
        return &money->MoneyRewardAmount;
    if (auto* energy = dynamic_cast<EnergyReward*>(reward))
        return &energy->Count;
    if (auto* fold = dynamic_cast<FoldReward*>(reward))
        return &fold->Count;
    if (auto* event = dynamic_cast<EventReward*>(reward))
        return &event->Count;
    return nullptr;
}

}

void MergerRewardsService::MergeRewards(RewardBase* mainReward, const RewardBase* secondaryReward) {
    std::int64_t* amount = MergeableAmount(mainReward);
    if (!amount || !secondaryReward || secondaryReward->BreedReward() != mainReward->BreedReward())
        throw std::invalid_argument("Cant merge rewards");
    *amount += secondaryReward->Value();
}

RewardsList MergerRewardsService::AddUp(const RewardsList& rewards) {
    RewardsList sums;
    for (const SharedReward& reward : rewards) {
        if (!reward)
            continue;
        const auto same = std::ranges::find_if(sums, [&reward](const SharedReward& sum) {
            return MergeableAmount(sum.get()) && sum->BreedReward() == reward->BreedReward();
        });
        if (same == sums.end())
            sums.push_back(reward->Copy());
        else
            MergeRewards(same->get(), reward.get());
    }
    return sums;
}

}
