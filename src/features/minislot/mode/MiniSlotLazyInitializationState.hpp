#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::MiniSlot {

// Loads what the machine needs, behind the loading screen.
class MiniSlotLazyInitializationState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Subscription _panel;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<engine::Scope> _container;
};

}
