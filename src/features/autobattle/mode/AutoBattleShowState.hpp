#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/autobattle/mode/AutoBattleState.hpp"

namespace Features::AutoBattle {

// A step that shows what is decided already. When the show fails, the board is set up as it is stored, and
// the battle goes on.
class AutoBattleShowState : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) final;

protected:
    virtual engine::Task<> Play(engine::CancellationToken token) = 0;
};

}
