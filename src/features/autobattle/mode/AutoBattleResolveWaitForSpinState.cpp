#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleTutorialWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleResolveWaitForSpinState::Enter(CancellationToken token) {
    if (_saveLoadService->Battle().IsFinish)
        return EnterNext<AutoBattleCompleteBiomeState>(token);
    if (_saveLoadService->Battle().IsLevelWon)
        return EnterNext<AutoBattleLevelCompleteState>(token);
    const bool isTaught =
        _tutorialService->GetTutorialStage(Presentation::StageId::AutoBattleCore).IsCompleted;
    if (!isTaught && _turnService->CanAttack())
        return EnterNext<AutoBattleTutorialWaitForSpinState>(token);
    return EnterNext<AutoBattleWaitTurnState>(token);
}

}
