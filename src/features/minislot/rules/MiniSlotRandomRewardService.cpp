#include "features/minislot/rules/MiniSlotRandomRewardService.hpp"

#include "foundation/math/RandomExtensions.hpp"

#include <numeric>

namespace Features::MiniSlot {

std::vector<MiniSlotRandomRewardService::RewardDrop> MiniSlotRandomRewardService::RewardDrops() const {
    const auto& tables = _dataService->Tables();
    const bool hasLucky = _luckyService->HasLucky();
    std::vector<RewardDrop> drops;
    const auto add = [&](MiniSlotRewardType type) {
        drops.push_back({type, tables.Probabilities->GetProbabilityByRewardType(hasLucky, type)});
    };
    for (const MiniSlotRewardsData& row : tables.Rewards->Get(_biomeService->GetCurrentKingdomLevel()))
        add(row.TypeReward);
    add(MiniSlotRewardType::Joker);
    return drops;
}

MiniSlotRewardType MiniSlotRandomRewardService::GetRandomBonusIndex() const {
    auto drops = RewardDrops();
    std::erase_if(drops, [](const auto& drop) { return drop.RewardType == MiniSlotRewardType::Energy; });
    for (RewardDrop& drop : drops)
        if (drop.RewardType == MiniSlotRewardType::Joker)
            drop.RewardType = MiniSlotRewardType::GoldJoker;
    return Draw(std::move(drops));
}

MiniSlotRewardType MiniSlotRandomRewardService::Draw(std::vector<RewardDrop> drops) const {
    const auto sum = [](const std::vector<RewardDrop>& all) {
        return std::accumulate(all.begin(), all.end(), 0,
                               [](int total, const auto& drop) { return total + drop.DropPercentage; });
    };
    auto unlocked = drops;
    std::erase_if(unlocked, [this](const auto& drop) { return _locker->IsInLock(drop.RewardType); });
    if (sum(unlocked) > 0)
        drops = std::move(unlocked);
    int drawn = Foundation::RandomExtensions::GetRandom(0, sum(drops));
    for (const RewardDrop& drop : drops)
        if ((drawn -= drop.DropPercentage) < 0)
            return drop.RewardType;
    throw std::logic_error("Can't get index reward by random");
}

}
