#include "features/hunt/DuckHuntLazyInitializationState.hpp"

#include "engine/drawing/ReadPictures.hpp"
#include "engine/drawing/Sprites.hpp"

namespace Features::Hunt {

using namespace engine;

Task<> DuckHuntLazyInitializationState::Enter(CancellationToken) {
    _loaded += _soundsStorage->Add(_config->SoundsAddressableGroup);
    _loaded += co_await _panelStorage->Add(_config->GamePanel, *_container, _container->Token());
    if (_gameStateMachine->CurrentState() != Boot::GlobalState::LoadGameModesSceneState)
        PreparePictures(); // the start only tries the scene, and the first hunt may be far
    StateMachine().ConfirmInitialization();
}

void DuckHuntLazyInitializationState::PreparePictures() {
    Sprites::Prepare(PicturesOf(_config->DuckActor.Original()));
    Sprites::Prepare(PicturesOf(_sceneService->GameSceneComponentsProvider().Holder()));
}

}
