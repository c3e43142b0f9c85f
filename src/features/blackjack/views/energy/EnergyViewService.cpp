#include "features/blackjack/views/energy/EnergyViewService.hpp"

namespace Features::BlackJack {

void EnergyViewService::Initialize() {
    _subscriptions +=
        _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { SpawnEnergyBar(); });
    _subscriptions += _panelService->PanelOpened().Subscribe([this](Global::PanelName panelName) {
        if (panelName == Global::PanelName::BlackjackGamePanel)
            SpawnEnergyBar();
    });
    SpawnEnergyBar();
}

void EnergyViewService::SpawnEnergyBar() {
    if (_energyViewActor)
        _energyViewActor->Holder().Destroy();
    _energyViewActor = nullptr;
    if (const auto panel = _panelService->GetOpenedPanel<IBlackJackGamePanel>())
        _energyViewActor = _environmentFactory->SpawnEnergyBar(panel->EnergyBarRoot());
}

}
