#pragma once

#include "features/excavation/mode/ExcavationState.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::Excavation {

// Opens the field, with a panel that only this mode has.
class ExcavationBootstrapState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Subscription _panel;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<engine::Scope> _container;
};

}
