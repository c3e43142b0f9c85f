#pragma once

#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/autobattle/mode/AutoBattleShownTurn.hpp"

namespace Features::AutoBattle {

// The cards lie on the board. They count as soon as the turn is paid for.
class AutoBattleCalculateRoundState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleTurnService> _turnService;
    engine::Inject<AutoBattleShownTurn> _shownTurn;
};

}
