#pragma once

#include "features/autobattle/mode/AutoBattleDamageState.hpp"

namespace Features::AutoBattle {

// Single cards: each coin pays, and the swords strike together.
class AutoBattleCommonDamageState final : public AutoBattleDamageState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override {
        co_await _board->PlayCards(_shownTurn->Turn, token);
        TransitToNext(token);
    }
};

}
