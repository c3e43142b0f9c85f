#include "features/shop/panel/ShopMoneyPanelScenarioMonoComponent.hpp"

#include "features/shop/panel/ShopPanelPresenter.hpp"

namespace Features::Shop {

engine::Task<> ShopMoneyPanelScenarioMonoComponent::OpenPanel() {
    if (!_gameConfigProvider->GameConfigData().ShopEnable)
        return {};
    engine::Task<> visit = SinglePanelScenarioMonoComponent::OpenPanel();
    if (!visit.IsFinished())
        SetupScrollPositionNormalizeValue();
    return visit;
}

void ShopMoneyPanelScenarioMonoComponent::SetupScrollPositionNormalizeValue() {
    _panelService->GetPanelPresenter<ShopPanelPresenter>(Global::PanelName::ShopPanel)
        .SetupScrollPositionNormalizeValue(0);
}

}
