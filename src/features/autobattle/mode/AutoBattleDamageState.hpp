#pragma once

#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/autobattle/mode/AutoBattleShownTurn.hpp"

namespace Features::AutoBattle {

// What the dealt cards do.
class AutoBattleDamageState : public AutoBattleShowState {
protected:
    void TransitToNext(const engine::CancellationToken& token);

    engine::Inject<AutoBattleShownTurn> _shownTurn;

private:
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
};

}
