#pragma once

#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/autobattle/mode/AutoBattleShownTurn.hpp"
#include "features/progression/IQuestService.hpp"

namespace Features::AutoBattle {

// A tap on the deck: the turn is decided and stored, and its cards are dealt.
class AutoBattleAttackTurnState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Task<> CountOncePaid();

    engine::Inject<AutoBattleTurnService> _turnService;
    engine::Inject<AutoBattleShownTurn> _shownTurn;
    engine::Inject<AutoBattleHaste> _haste;
    engine::Inject<Progression::IQuestService> _questService;
};

}
