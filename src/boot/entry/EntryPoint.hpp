#pragma once

#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Boot {

// Stands in the first scene and starts the game.
class EntryPoint final : public engine::Component {
public:
    void OnStarted() override;

private:
    engine::Ref<Ui::GameLoadingPanel> _gameLoadingPanel;
    engine::Inject<IGameStateMachine> _stateMachine;
    engine::Inject<Ui::IPanelService> _panelService;

    BOOST_DESCRIBE_CLASS(EntryPoint, (), (), (), (_gameLoadingPanel))
};

}
