#pragma once

#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"

namespace Features::AutoBattle {

class AutoBattleCleanUpState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken) override {
        _haste->End();
        _exit->ClosePanels();
        _board->Hide();
        return {};
    }

private:
    engine::Inject<AutoBattleHaste> _haste;
    engine::Inject<AutoBattleExit> _exit;
};

}
