#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "boot/IScenesPreloader.hpp"
#include "boot/camera/ICameraService.hpp"
#include "boot/modes/GameModes.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/states/State.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Boot {

// The base of the states that put a game mode on the screen: entering one hands over to the mode's own
// machine, leaving it ends the mode.
class LoadState : public Foundation::State {
protected:
    explicit LoadState(GlobalState state) : _mode(GameModes::Of(state)) {}
    const GameMode& Mode() const { return _mode; }
    GameModeStateMachine& GameModeMachine() const { return *_gameModesService->Of(_mode.LoadState); }
    // Waits for a mode's beginning, and for the table in its place when that fails, however late.
    engine::Task<> LeadBackAfterFailure(engine::Task<> beginning, engine::CancellationToken token);
    engine::Subscription LeadBackAfterLostErrors(engine::CancellationToken token);
    void LeadBack();

    engine::Inject<IGameModesService> _gameModesService;
    engine::Inject<ICameraService> _cameraService;
    engine::Inject<IScenesPreloader> _scenesPreloader;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;

private:
    const GameMode _mode;
    engine::Inject<IGameStateMachine> _gameStateMachine;
};

}
