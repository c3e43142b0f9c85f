#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleLevelCompleteState.hpp"
#include "features/autobattle/mode/AutoBattleTutorialWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleResolveWaitForSpinState::Enter(CancellationToken token) {
    if (_saveLoadService->Battle().IsFinish)
        EnterNext<AutoBattleCompleteBiomeState>(token);
    else if (_saveLoadService->Battle().IsLevelWon)
        EnterNext<AutoBattleLevelCompleteState>(token);
    else if (_tutorialService->GetTutorialStage(Presentation::StageId::AutoBattleCore).IsCompleted)
        EnterNext<AutoBattleWaitTurnState>(token);
    else
        EnterNext<AutoBattleTutorialWaitForSpinState>(token);
    return {};
}

}
