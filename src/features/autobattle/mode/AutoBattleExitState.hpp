#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"

namespace Features::AutoBattle {

// Back to the table, where the bag is given out.
class AutoBattleExitState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken) override { return _exit->Leave(); }

private:
    engine::Inject<AutoBattleExit> _exit; // goes on when this state's scene is gone
};

}
