#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/camera/ICameraService.hpp"
#include "features/kingdom/BiomeConfig.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/map/MapSceneComponentsProvider.hpp"
#include "foundation/states/State.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// The base of the steps on the map.
class MapState : public Foundation::State {
protected:
    MapSceneComponentsProvider& Scene() const { return _sceneService->GameSceneComponentsProvider(); }
    GameMapMonoComponent& Map() const { return *Scene().Map; }
    int CurrentKingdom() const { return _biomeService->CurrentBiomeConfig().Value()->Number; }
    // Shows the map instead of the counters, with all kingdoms up to this one open.
    engine::Task<> ShowMap(int lastOpened, engine::CancellationToken token);
    void SetCameraHeight(float height) const;
    engine::Task<> LeaveForTable();

    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Ui::IPanelService> _panelService;

private:
    engine::Inject<Boot::ISceneService<MapSceneComponentsProvider>> _sceneService;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
};

}
