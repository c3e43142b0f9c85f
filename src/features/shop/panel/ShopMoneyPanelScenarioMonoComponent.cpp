#include "features/shop/panel/ShopMoneyPanelScenarioMonoComponent.hpp"

#include "features/shop/panel/ShopPanelPresenter.hpp"

namespace Features::Shop {

engine::Task<> ShopMoneyPanelScenarioMonoComponent::OpenPanel() {
    if (!_gameConfigProvider->GameConfigData().ShopEnable)
        return {};
    engine::Task<> visit = SinglePanelScenarioMonoComponent::OpenPanel();
    _panelService->GetPanelPresenter<ShopPanelPresenter>(Global::PanelName::ShopPanel)
        .SetupScrollPositionNormalizeValue(0, visit);
    return visit;
}

}
