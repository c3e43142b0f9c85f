#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"

namespace Rewards {

struct BiomeMultiplierData;

class BiomeMultiplierService final : public engine::Object, public IBiomeMultiplierService {
public:
    int CurrentKingdom() const override;
    void MultiplyGameRewards(const SharedReward& reward) override;
    void MultiplyGameRewards(const RewardsList& rewardsList) override;
    void MultiplyGameRewards(const RewardsList& rewardsList, int kingdom) override;
    void MultiplyGameRewards(std::int64_t& value) override;
    void RaiseGameRewards(const RewardsList& rewardsList, int earlierKingdom) override;
    void MultiplyShopRewards(const SharedReward& reward) override;
    void MultiplyShopRewards(BundleReward& bundleReward) override;
    void MultiplyChestRewardsMoney(std::int64_t& val, std::optional<int> kingdom) override;
    void MultiplyChestRewardsEnergy(std::int64_t& val, std::optional<int> kingdom) override;

private:
    void RaiseChest(ChestReward& chest, int earlierKingdom);
    const BiomeMultiplierData& Coefficients(const char* table, std::optional<int> kingdom = {}) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Features::Kingdom::IBiomeService> _biomeService;
};

}
