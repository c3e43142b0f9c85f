#include "features/plinko/states/PlinkoResolveGameLoopState.hpp"

#include "features/plinko/states/PlinkoReloadGameState.hpp"
#include "features/plinko/states/PlinkoTutorialGameLoopState.hpp"
#include "features/plinko/states/PlinkoWaitBallState.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoResolveGameLoopState::Enter(CancellationToken token) {
    if (_round->IsBallInPlay() && co_await _round->PayAgain())
        co_return co_await EnterNext<PlinkoWaitBallState>(token);
    // The player may have left while the stage's last prize was shown.
    if (PlinkoLadder::IsComplete(_dataService->SaveData()) && _dataService->HasNextStage())
        co_return co_await EnterNext<PlinkoReloadGameState>(token);
    const bool isTaught = _tutorialService->GetTutorialStage(Presentation::StageId::Plinko).IsCompleted;
    if (isTaught || !_multiplyBallsService->CanDrop())
        co_await EnterNext<PlinkoGameLoopState>(token);
    else
        co_await EnterNext<PlinkoTutorialGameLoopState>(token);
}

}
