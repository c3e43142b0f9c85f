#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"

#include "features/autobattle/mode/AutoBattleDamageStates.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleAttackTurnState::Play(CancellationToken token) {
    if (!_turnService->CanAttack())
        co_return EnterNext<AutoBattleResolveWaitForSpinState>(token);
    _haste->Begin();
    AutoBattleTurn& turn = _shownTurn->Turn;
    turn = _turnService->Play();
    co_await _board->Deal(turn.Cards, token);
    if (!co_await _turnService->Payment().Under(token)) {
        _board->Show(); // as it was before the tap
        co_return EnterNext<AutoBattleResolveWaitForSpinState>(token);
    }
    turn.Combination ? EnterNext<AutoBattleCombinationDamageState>(token)
                     : EnterNext<AutoBattleCommonDamageState>(token);
}

}
