#pragma once

#include "features/hunt/DuckHuntPayment.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Hunt {

// Decides what the shots pay, and opens the panel around the pond.
class DuckHuntPrepareState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<DuckHuntPayment> _payment;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
