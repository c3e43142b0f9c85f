/*
 * Reads reward amounts from two sources: the kingdom reward comes from a balance table, the
 * robbery money from the game config.
 */
#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "rewards/RewardTables.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Rewards {

class BalanceRewardsService final : public engine::Object, public IBalanceRewardsService {
public:
    RewardsList GetFullBiomeUpgradeReward() override;
    // Asks the provider on each call and keeps no copy, so the result follows whatever config the
    // provider holds at that moment.
    std::int64_t GetFirstTimeGatesRobberyMoney() override {
        return _gameConfigProvider->GameConfigData().FirstTimeGateRobberyMoney;
    }

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Features::Kingdom::IBiomeService> _biomeService;
    engine::Inject<RewardTypeExtensions> _rewardTypeExtensions;
};

}
