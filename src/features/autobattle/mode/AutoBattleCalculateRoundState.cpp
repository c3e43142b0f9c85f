#include "features/autobattle/mode/AutoBattleCalculateRoundState.hpp"

#include "features/autobattle/mode/AutoBattleCombinationDamageState.hpp"
#include "features/autobattle/mode/AutoBattleCommonDamageState.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleCalculateRoundState::Play(CancellationToken token) {
    if (!co_await _turnService->Payment().Under(token)) {
        _board->Show(); // as it was before the tap
        EnterNext<AutoBattleResolveWaitForSpinState>(token);
    } else
        _shownTurn->Turn.Combination ? EnterNext<AutoBattleCombinationDamageState>(token)
                                     : EnterNext<AutoBattleCommonDamageState>(token);
}

}
