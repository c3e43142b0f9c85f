#include "features/plinko/states/PlinkoProgressRewardsState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/plinko/states/PlinkoExitState.hpp"
#include "features/plinko/states/PlinkoReloadGameState.hpp"
#include "features/plinko/states/PlinkoResolveGameLoopState.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoProgressRewardsState::Enter(CancellationToken token) {
    PlinkoSaveData& record = _dataService->SaveData();
    const bool hasLanded = _round->IsBallInPlay();
    if (hasLanded) {
        Scene().Bonus().ResetAnimation();
        _round->End();
    }
    const bool wasComplete = PlinkoLadder::IsComplete(record);
    const auto passes = PlinkoLadder::Claim(record);
    const Task<> saved = _dataService->Save();
    const bool isStageOver =
        PlinkoLadder::IsComplete(record) && (!wasComplete || _dataService->HasNextStage());
    const bool canGoOn = !isStageOver && _multiplyBallsService->CanDrop();
    for (const auto& target : Scene().Targets())
        canGoOn ? target->SetReadySoon() : target->SetReady(false, false);
    if (hasLanded && Scene().Buckets().at(std::size_t(_round->Bucket()))->IsMaxReward()) {
        Presenter().ForceHide();
        co_await Celebrate(token);
    }
    for (const PlinkoLadderPass& pass : passes)
        if (pass.Claim)
            _analyticService->PlinkoClaimReward(*pass.Claim);
    const Task<> shown = Presenter().Progress().Show(passes);
    co_await saved.Under(token);
    if (isStageOver) {
        co_await shown.Under(token);
        co_await Pause(1, token); // to see the last tick
        co_return co_await EnterNext<PlinkoReloadGameState>(token);
    }
    // The next ball can fall meanwhile. Without one, the shop would cover the prizes.
    if (!_multiplyBallsService->CanDrop()) {
        const Subscription leaving =
            Presenter().ExitTapped.Subscribe([this] { StateMachine().EnterState<PlinkoExitState>(); });
        Presenter().Panel()->ExitButton->SetInteractable(true);
        co_await shown.Under(token);
    }
    co_await RefitBet().Under(token);
    co_await EnterNext<PlinkoResolveGameLoopState>(token);
}

}
