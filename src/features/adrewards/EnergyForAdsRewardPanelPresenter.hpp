#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/adrewards/RewardForAdsPanel.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ICustomScenario.hpp"

namespace Features::AdRewards {

class EnergyForAdsRewardPanelPresenter final : public Ui::PanelPresenter<EnergyForAdsRewardPanel>,
                                               public Ui::ICustomScenario {
public:
    engine::Task<> Initialize() override;
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<BlackJack::IEnergyService> _energyService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
