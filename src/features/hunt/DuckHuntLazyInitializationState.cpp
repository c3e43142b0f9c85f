#include "features/hunt/DuckHuntLazyInitializationState.hpp"

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Sprites.hpp"

namespace Features::Hunt {

using namespace engine;

namespace {

void AddPictures(const SceneObject& seen, std::vector<SpriteHandle>& pictures) {
    for (const Image* image : seen.GetAllInChildren<Image>())
        if (image->GetSprite())
            pictures.push_back(image->GetSprite());
}

}

Task<> DuckHuntLazyInitializationState::Enter(CancellationToken) {
    _loaded += _soundsStorage->Add(_config->SoundsAddressableGroup);
    _loaded += co_await _panelStorage->Add(_config->GamePanel, *_container, _container->Token());
    if (_gameStateMachine->CurrentState() != Boot::GlobalState::LoadGameModesSceneState)
        PreparePictures(); // the start only tries the scene, and the first hunt may be far
    StateMachine().ConfirmInitialization();
}

void DuckHuntLazyInitializationState::PreparePictures() {
    std::vector<SpriteHandle> pictures;
    AddPictures(_config->DuckActor.Original(), pictures);
    AddPictures(_sceneService->GameSceneComponentsProvider().Holder(), pictures);
    Sprites::Prepare(pictures);
}

}
