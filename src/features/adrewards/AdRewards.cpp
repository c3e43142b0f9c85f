#include "features/adrewards/AdRewards.hpp"

#include "features/adrewards/EnergyForAdsRewardPanelPresenter.hpp"
#include "features/adrewards/MoneyForAdsRewardPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::AdRewards {

void AddAdRewards() {
    using Global::PanelName;
    using Ui::PanelPresenterTypes;
    PanelPresenterTypes::Add<EnergyForAdsRewardPanelPresenter>(PanelName::EnergyForAdsRewardPanel);
    PanelPresenterTypes::Add<MoneyForAdsRewardPanelPresenter>(PanelName::MoneyForAdsRewardPanel);
}

}
