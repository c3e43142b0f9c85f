#pragma once

#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IEnergyViewService.hpp"
#include "features/blackjack/views/table/EnvironmentFactory.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

class EnergyViewService final : public engine::Object, public IEnergyViewService, public engine::IDisposable {
public:
    engine::Ref<Foundation::Actor> EnergyViewActor() const override { return _energyViewActor; }
    void Initialize() override;
    void Dispose() override { _subscriptions.Clear(); }

private:
    void SpawnEnergyBar();

    engine::Ref<Foundation::Actor> _energyViewActor;
    engine::Subscriptions _subscriptions;
    engine::Inject<IEnvironmentFactory> _environmentFactory;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
