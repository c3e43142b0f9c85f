#pragma once

#include "features/plinko/states/PlinkoState.hpp"

namespace Features::Plinko {

// Whatever has led away from the board: its panels go before their scene does.
class PlinkoCleanUpState final : public PlinkoState {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        for (const auto panel : {Global::PanelName::PlinkoInfoPanel, Global::PanelName::PlinkoGamePanel})
            _panelService->HidePanelForce(panel);
        Scene().DisableScene();
        return {};
    }
};

}
