#include "rewards/model/BiomeMultiplierService.hpp"

#include "foundation/math/MathExtensions.hpp"
#include "rewards/RewardTables.hpp"

#include <algorithm>

namespace Rewards {

namespace {

std::int64_t Multiplied(std::int64_t amount, float coefficient) {
    return static_cast<std::int64_t>(static_cast<float>(amount) * coefficient);
}

std::int64_t Rounded(std::int64_t amount) {
    return Foundation::MathExtensions::RoundLongToTwoSignificantDigits(amount);
}

void MultiplyReward(const SharedReward& reward, float coefficient) {
    if (auto* money = dynamic_cast<MoneyReward*>(reward.get()))
        money->MoneyRewardAmount = Rounded(Multiplied(money->MoneyRewardAmount, coefficient));
}

float Growth(float earlier, float present) { return earlier > 0 ? std::max(present / earlier, 1.0f) : 1; }

}

int BiomeMultiplierService::CurrentKingdom() const {
    auto* biomes = _biomeService.Find();
    return biomes ? biomes->GetCurrentKingdomLevel() : 1;
}

const BiomeMultiplierData& BiomeMultiplierService::Coefficients(const char* table,
                                                                std::optional<int> kingdom) const {
    return TableOf<BiomeMultiplierDataContainer>(*_globalBalanceService, table)
        .Get(kingdom ? *kingdom : CurrentKingdom());
}

void BiomeMultiplierService::MultiplyGameRewards(const SharedReward& reward) {
    MultiplyReward(reward, Coefficients(RewardTables::GameCoefficients).Money);
}

void BiomeMultiplierService::MultiplyGameRewards(const RewardsList& rewardsList) {
    MultiplyGameRewards(rewardsList, CurrentKingdom());
}

void BiomeMultiplierService::MultiplyGameRewards(const RewardsList& rewardsList, int kingdom) {
    const float coefficient = Coefficients(RewardTables::GameCoefficients, kingdom).Money;
    for (const SharedReward& reward : rewardsList)
        MultiplyReward(reward, coefficient);
}

void BiomeMultiplierService::MultiplyGameRewards(std::int64_t& value) {
    value = Rounded(Multiplied(value, Coefficients(RewardTables::GameCoefficients).Money));
}

void BiomeMultiplierService::RaiseGameRewards(const RewardsList& rewardsList, int earlierKingdom) {
    const float growth = Growth(Coefficients(RewardTables::GameCoefficients, earlierKingdom).Money,
                                Coefficients(RewardTables::GameCoefficients).Money);
    for (const SharedReward& reward : rewardsList)
        if (auto* chest = dynamic_cast<ChestReward*>(reward.get()))
            RaiseChest(*chest, earlierKingdom);
        else
            MultiplyReward(reward, growth);
}

void BiomeMultiplierService::RaiseChest(ChestReward& chest, int earlierKingdom) {
    const BiomeMultiplierData& earlier = Coefficients(RewardTables::ChestCoefficients, earlierKingdom);
    const BiomeMultiplierData& present = Coefficients(RewardTables::ChestCoefficients);
    for (const SharedReward& content : chest.rewards)
        if (auto* energy = dynamic_cast<EnergyReward*>(content.get()))
            energy->Count = Multiplied(energy->Count, Growth(float(earlier.Energy), float(present.Energy)));
        else
            MultiplyReward(content, Growth(earlier.Money, present.Money));
    chest.Kingdom = CurrentKingdom();
}

void BiomeMultiplierService::MultiplyShopRewards(const SharedReward& reward) {
    MultiplyReward(reward, Coefficients(RewardTables::ShopCoefficients).Money);
}

void BiomeMultiplierService::MultiplyShopRewards(BundleReward& bundleReward) {
    for (const SharedReward& reward : bundleReward.Rewards)
        MultiplyShopRewards(reward);
}

void BiomeMultiplierService::MultiplyChestRewardsMoney(std::int64_t& val, std::optional<int> kingdom) {
    val = Rounded(Multiplied(val, Coefficients(RewardTables::ChestCoefficients, kingdom).Money));
}

void BiomeMultiplierService::MultiplyChestRewardsEnergy(std::int64_t& val, std::optional<int> kingdom) {
    val = Multiplied(val, static_cast<float>(Coefficients(RewardTables::ChestCoefficients, kingdom).Energy));
}

}
