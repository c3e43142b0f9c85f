#pragma once

#include "features/autobattle/mode/AutoBattleShowState.hpp"

namespace Features::AutoBattle {

// One step up the mountain.
class AutoBattleTransitLevelState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleLevelTransitService> _levelTransitService;
};

}
