#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/camera/ICameraService.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Boot {

// Stands in the first scene and starts the game.
class EntryPoint final : public engine::Component {
public:
    void OnStarted() override;

private:
    // Only the main camera learns of a window that changes its size.
    engine::Task<> LookThroughMainCamera();
    // Testers see it as soon as the publisher's services know that they are some.
    engine::Task<> ShowDebugConsole();

    engine::Ref<engine::SceneObject> _debugConsole;
    engine::Ref<Ui::GameLoadingPanel> _gameLoadingPanel;
    engine::Inject<IGameStateMachine> _stateMachine;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<ICameraService> _cameraService;

    BOOST_DESCRIBE_CLASS(EntryPoint, (), (), (), (_gameLoadingPanel, _debugConsole))
};

}
