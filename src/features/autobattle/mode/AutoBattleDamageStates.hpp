#pragma once

#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"

namespace Features::AutoBattle {

// What the dealt cards do.
class AutoBattleDamageState : public AutoBattleShowState {
protected:
    void TransitToNext(const engine::CancellationToken& token);

    engine::Inject<AutoBattleShownTurn> _shownTurn;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

class AutoBattleCommonDamageState final : public AutoBattleDamageState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;
};

class AutoBattleCombinationDamageState final : public AutoBattleDamageState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;
};

}
