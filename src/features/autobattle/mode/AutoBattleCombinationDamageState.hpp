#pragma once

#include "features/autobattle/mode/AutoBattleDamageState.hpp"

namespace Features::AutoBattle {

// Three equal cards, which bring more than each of them alone.
class AutoBattleCombinationDamageState final : public AutoBattleDamageState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override {
        co_await _board->PlayCombination(_shownTurn->Turn, token);
        TransitToNext(token);
    }
};

}
