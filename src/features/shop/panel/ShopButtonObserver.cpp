#include "features/shop/panel/ShopButtonObserver.hpp"

#include "features/blackjack/IBlackJackGamePanel.hpp"

namespace Features::Shop {

using Global::PanelName;

void ShopButtonObserver::Initialize() {
    if (!_gameConfigProvider->GameConfigData().ShopEnable)
        return;
    if (_biomeService->GetCurrentKingdomLevel() >= 2)
        return WatchTable();
    _kingdom += _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { WatchTable(); });
}

void ShopButtonObserver::WatchTable() {
    _kingdom.Clear();
    _panels += _panelService->PanelOpened().Subscribe([this](PanelName panelName) {
        if (panelName == PanelName::BlackjackGamePanel)
            AddButton();
    });
}

void ShopButtonObserver::AddButton() {
    if (const auto table = _panelService->GetOpenedPanel<BlackJack::IBlackJackGamePanel>())
        _shopFactory->SpawnShopButton(table->ShopButtonRoot());
}

}
