#pragma once

#include "boot/flow/GameModeState.hpp"
#include "engine/drawing/Sprites.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Boot {

// The table. Its scene stays loaded.
class LoadBlackJackState final : public LoadState {
public:
    LoadBlackJackState() : LoadState(GlobalState::LoadBlackJackState) {}
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Inject<engine::Scope> _container;
};

// The kingdom's building site. Its scene stays loaded.
class LoadBuildMetaState : public LoadState {
public:
    LoadBuildMetaState() : LoadState(GlobalState::LoadBuildMetaState) {}
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> _unloadSceneTask;
};

// The same for a new player, who has not seen the counters yet.
class LoadBuildMetaTutorialState final : public LoadBuildMetaState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Ui::IPanelService> _panelService;
};

// Where every other mode ends. The pictures of the modes before the last one are let go then: all together
// would fill a phone.
class LoadDefaultState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        engine::Sprites::ForgetUnseen();
        return _gameStateMachine->EnterState(GlobalState::LoadBlackJackState);
    }

private:
    engine::Inject<IGameStateMachine> _gameStateMachine;
};

}
