#include "boot/entry/EntryPoint.hpp"

#include "engine/scene/World.hpp"

namespace Boot {

using namespace engine;
using Global::PanelName;

Task<> EntryPoint::ShowDebugConsole() {
    _debugConsole->SetActive(false);
    // It outlives the first scene, whose camera goes with it.
    const Ref<SceneObject> console = _debugConsole;
    const auto& sdk = *_publisherSdk;
    const auto& camera = _cameraService->MainCamera();
    co_await Until([&] { return sdk.IsInitialized() && camera; }, console->DestroyToken());
    console->Get<Canvas>()->SetCamera(camera);
    console->SetActive(Publisher::GameDebugService::DebugEnabled(sdk));
}

Task<> EntryPoint::LookThroughMainCamera() {
    const Ref<Canvas> canvas = _gameLoadingPanel->Holder().GetInParents<Canvas>();
    const auto& camera = _cameraService->MainCamera();
    co_await Until([&] { return bool(camera); }, canvas->DestroyToken());
    canvas->SetCamera(camera);
}

void EntryPoint::OnStarted() {
    LookThroughMainCamera();
    _debugConsole->SetParent(Holder().GetWorld().Root());
    ShowDebugConsole();
    auto& presenter =
        _panelService->GetPanelPresenter<Ui::GameLoadingPanelPresenter>(PanelName::GameLoadingPanel);
    presenter.Construct(_gameLoadingPanel);
    _panelService->AddOpenedPanel(*_gameLoadingPanel);
    presenter.Initialize();
    _stateMachine->EnterState(GlobalState::BootstrapState);
}

}
