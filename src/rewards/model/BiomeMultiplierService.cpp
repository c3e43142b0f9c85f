#include "rewards/model/BiomeMultiplierService.hpp"

#include "foundation/math/MathExtensions.hpp"
#include "rewards/RewardTables.hpp"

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
