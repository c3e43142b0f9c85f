#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameStateMachine.hpp"
#include "boot/IScenesPreloader.hpp"
#include "boot/camera/ICameraService.hpp"
#include "boot/modes/GameModes.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/states/State.hpp"
#include "ui/covers/LoadingScreen.hpp"

namespace Boot {

// The base of the states that put a game mode on the screen: entering one hands over to the mode's own
// machine, leaving it ends the mode.
class LoadState : public Foundation::State {
protected:
    explicit LoadState(GlobalState state) : _mode(GameModeOf(state)) {}
    const GameMode& Mode() const { return _mode; }
    GameModeStateMachine& GameModeMachine() const { return *((*_gameModesService).*(_mode.Machine))(); }
    // Waits for a mode's beginning, and for the table in its place when that fails, however late.
    engine::Task<> LeadBackAfterFailure(engine::Task<> beginning, engine::CancellationToken token);

    engine::Inject<IGameModesService> _gameModesService;
    engine::Inject<ICameraService> _cameraService;
    engine::Inject<IScenesPreloader> _scenesPreloader;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;

private:
    const GameMode& _mode;
    engine::Inject<IGameStateMachine> _gameStateMachine;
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
};

template <GlobalState TheState>
class LoadGameModeState final : public GameModeState {
public:
    LoadGameModeState() : GameModeState(TheState) {}
};

}
