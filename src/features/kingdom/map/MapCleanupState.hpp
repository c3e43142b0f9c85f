#pragma once

#include "features/kingdom/map/MapState.hpp"

namespace Features::Kingdom {

class MapCleanupState final : public MapState {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        Scene().DisableScene();
        _panelService->HidePanelForce(Global::PanelName::ObserveMetaGamePanel);
        return {};
    }
};

}
