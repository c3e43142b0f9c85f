#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/adrewards/RewardForAdsPanel.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::AdRewards {

// The coins grow with the kingdom.
class MoneyForAdsRewardPanelPresenter final : public Ui::PanelPresenter<MoneyForAdsRewardPanel>,
                                              public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    std::int64_t AmountInThisKingdom() const;

    std::shared_ptr<Rewards::MoneyReward> _moneyReward;
    engine::Inject<Rewards::IGlobalRewardsService> _globalRewardsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
};

}
