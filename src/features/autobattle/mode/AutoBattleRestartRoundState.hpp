#pragma once

#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/autobattle/mode/AutoBattleShownTurn.hpp"
#include "features/blackjack/IAutoRollService.hpp"

namespace Features::AutoBattle {

// The cards leave the board, and a monster whose rage is full strikes back.
class AutoBattleRestartRoundState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleShownTurn> _shownTurn;
    engine::Inject<AutoBattleHaste> _haste;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
};

}
