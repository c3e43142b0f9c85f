#pragma once

#include "features/autobattle/mode/AutoBattleWaitTurnState.hpp"

namespace Features::AutoBattle {

// The same for a player who doesn't know the battle: a hand shows him the deck.
class AutoBattleTutorialWaitForSpinState final : public AutoBattleWaitTurnState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
