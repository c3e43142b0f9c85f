#include "features/autobattle/mode/AutoBattleDamageStates.hpp"

#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"

namespace Features::AutoBattle {

using namespace engine;

void AutoBattleDamageState::TransitToNext(const CancellationToken& token) {
    _saveLoadService->Battle().IsLevelWon ? EnterNext<AutoBattleLevelCompleteState>(token)
                                          : EnterNext<AutoBattleRestartRoundState>(token);
}

Task<> AutoBattleCommonDamageState::Play(CancellationToken token) {
    co_await _board->PlayCards(_shownTurn->Turn, token);
    TransitToNext(token);
}

Task<> AutoBattleCombinationDamageState::Play(CancellationToken token) {
    co_await _board->PlayCombination(_shownTurn->Turn, token);
    TransitToNext(token);
}

}
