#include "features/shop/panel/ShopPanel.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/shop/panel/ShopMoneyPanelScenarioMonoComponent.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Shop {

using namespace engine;

void AddShopPanels() {
    ComponentTypes::Add<ShopMoneyPanelScenarioMonoComponent>();
    Ui::PanelPresenterTypes::Add<ShopPanelPresenter>(Global::PanelName::ShopPanel);
}

Task<> ShopPanelPresenter::Initialize() {
    _isInitialized = true;
    return {};
}

Task<> ShopPanelPresenter::OnClosed() {
    _isInitialized = false;
    return PanelPresenter::OnClosed();
}

Task<> ShopPanelPresenter::SetupScrollPositionNormalizeValue(float value) {
    co_await Until([this] { return _isInitialized && Panel(); });
    if (const auto& shelves = Panel()->ScrollRect)
        shelves->SetNormalizedPosition({shelves->NormalizedPosition().x, value});
}

}
