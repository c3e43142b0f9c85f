#pragma once

#include "boot/GameModeStateMachine.hpp"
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
    explicit LoadState(GlobalState state) : _mode(GameModeOf(state)) {}
    const GameMode& Mode() const { return _mode; }
    GameModeStateMachine& GameModeMachine() const { return *((*_gameModesService).*(_mode.Machine))(); }

    engine::Inject<IGameModesService> _gameModesService;
    engine::Inject<ICameraService> _cameraService;
    engine::Inject<IScenesPreloader> _scenesPreloader;

private:
    const GameMode& _mode;
};

// A mode whose scene is there only as long as it is played.
class GameModeState : public LoadState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    explicit GameModeState(GlobalState state);

private:
    engine::Task<> Begin(engine::CancellationToken token);
    // Until the mode is ready; then events may add their own states to it.
    engine::Task<> WaitForInitialization(engine::CancellationToken token);

    struct Manners;
    const Manners& _manners;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<IGameStateMachine> _gameStateMachine;
};

template <GlobalState TheState>
class LoadGameModeState final : public GameModeState {
public:
    LoadGameModeState() : GameModeState(TheState) {}
};

}
