#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"

#include "features/autobattle/mode/AutoBattleCalculateRoundState.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleAttackTurnState::Play(CancellationToken token) {
    if (!_turnService->CanAttack()) {
        EnterNext<AutoBattleResolveWaitForSpinState>(token);
        co_return;
    }
    _haste->Begin();
    _shownTurn->Turn = _turnService->Play();
    co_await _board->Deal(_shownTurn->Turn.Cards, token);
    EnterNext<AutoBattleCalculateRoundState>(token);
}

}
