#include "features/autobattle/mode/AutoBattleDamageState.hpp"

#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"

namespace Features::AutoBattle {

void AutoBattleDamageState::TransitToNext(const engine::CancellationToken& token) {
    _saveLoadService->Battle().IsLevelWon ? EnterNext<AutoBattleLevelCompleteState>(token)
                                          : EnterNext<AutoBattleRestartRoundState>(token);
}

}
