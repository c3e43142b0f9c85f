#pragma once

#include "boot/camera/ICameraService.hpp"
#include "boot/modes/SceneService.hpp"
#include "features/hunt/DuckHuntPartyGameSceneComponentsProvider.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Hunt {

// Shows the pond.
class DuckHuntBootstrapState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::ISceneService<DuckHuntPartyGameSceneComponentsProvider>> _sceneService;
    engine::Inject<Boot::ICameraService> _cameraService;
};

}
