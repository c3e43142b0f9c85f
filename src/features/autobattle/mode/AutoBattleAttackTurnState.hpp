#pragma once

#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleState.hpp"

namespace Features::AutoBattle {

// The turn that is being shown.
struct AutoBattleShownTurn {
    AutoBattleTurn Turn;
};

// A tap on the deck: the turn is decided, stored and paid for, and its cards are dealt meanwhile.
class AutoBattleAttackTurnState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleTurnService> _turnService;
    engine::Inject<AutoBattleShownTurn> _shownTurn;
    engine::Inject<AutoBattleHaste> _haste;
};

}
