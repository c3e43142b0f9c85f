#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleRestartRoundState::Play(CancellationToken token) {
    _board->ClearCards();
    const auto& attack = _shownTurn->Turn.Attack;
    if (attack) {
        if (attack->Scenario != ScenarioAttackType::None)
            _autoRollService->AutoRollEnabled().SetValue(false); // he may want to tear the thorns away
        co_await _board->PlayEnemyAttack(*attack, token);
    }
    _haste->End();
    attack ? EnterNext<AutoBattleResolveWaitForSpinState>(token)
           : EnterNext<AutoBattleUpdateMultiplierState>(token);
}

}
