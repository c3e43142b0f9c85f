#pragma once

#include "boot/IGameStateMachine.hpp"
#include "engine/drawing/Sprites.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/states/State.hpp"

namespace Boot {

// Where every other mode ends.
class LoadDefaultState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        engine::Sprites::WatchAnew();
        return _gameStateMachine->EnterState(GlobalState::LoadBlackJackState);
    }

private:
    engine::Inject<IGameStateMachine> _gameStateMachine;
};

}
