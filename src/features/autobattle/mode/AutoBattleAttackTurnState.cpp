#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"

#include "features/autobattle/mode/AutoBattleCalculateRoundState.hpp"
#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleAttackTurnState::Play(CancellationToken token) {
    if (!_turnService->CanAttack()) {
        EnterNext<AutoBattleResolveWaitForSpinState>(token);
        co_return;
    }
    _haste->Begin();
    _shownTurn->Turn = _turnService->Play();
    CountOncePaid(); // the game may be closed while the cards are dealt
    co_await _board->Deal(_shownTurn->Turn.Cards, token);
    EnterNext<AutoBattleCalculateRoundState>(token);
}

Task<> AutoBattleAttackTurnState::CountOncePaid() {
    if (co_await _turnService->Payment())
        _questService->HandleProgressQuest(Progression::QuestType::BattlerAttack, 1);
}

}
