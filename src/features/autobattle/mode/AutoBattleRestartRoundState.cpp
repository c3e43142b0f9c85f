#include "features/autobattle/mode/AutoBattleRestartRoundState.hpp"

#include "engine/ui/LastTap.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"
#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleRestartRoundState::Play(CancellationToken token) {
    _board->ClearCards();
    const auto& attack = _shownTurn->Turn.Attack;
    if (attack)
        co_await _board->PlayEnemyAttack(*attack, token);
    if (attack && attack->Scenario != ScenarioAttackType::None) { // he may want to tear the thorns away
        _autoRollService->AutoRollEnabled().SetValue(false);
        LastTap::Current().Replace();
    }
    _haste->End();
    attack ? EnterNext<AutoBattleResolveWaitForSpinState>(token)
           : EnterNext<AutoBattleUpdateMultiplierState>(token);
}

}
