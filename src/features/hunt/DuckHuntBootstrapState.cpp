#include "features/hunt/DuckHuntBootstrapState.hpp"

#include "features/hunt/DuckHuntPrepareState.hpp"

namespace Features::Hunt {

using namespace engine;

Task<> DuckHuntBootstrapState::Enter(CancellationToken) {
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.Canvas->SetCamera(_cameraService->MainCamera());
    scene.EnableScene();
    return StateMachine().EnterState<DuckHuntPrepareState>();
}

}
