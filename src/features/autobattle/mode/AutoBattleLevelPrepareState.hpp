#pragma once

#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"

namespace Features::AutoBattle {

// The level with its monsters and whatever grows over the card slots. Then the cover goes.
class AutoBattleLevelPrepareState final : public AutoBattleState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleExit> _exit;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
