#include "features/plinko/states/PlinkoProgressRewardsState.hpp"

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
    if (hasLanded && Scene().Buckets().at(std::size_t(_round->Bucket()))->IsMaxReward())
        co_await Celebrate(token);
    co_await Show(passes, token);
    co_await saved.Under(token);
    Presenter().Progress().ShowRound(0);
    if (PlinkoLadder::IsComplete(record) && (!wasComplete || _dataService->HasNextStage()))
        co_return co_await EnterNext<PlinkoReloadGameState>(token);
    co_await RefitBet().Under(token);
    co_await EnterNext<PlinkoResolveGameLoopState>(token);
}

Task<> PlinkoProgressRewardsState::Show(std::vector<PlinkoLadderPass> passes, CancellationToken token) {
    for (const PlinkoLadderPass& pass : passes) {
        if (pass.Claim)
            _analyticService->PlinkoClaimReward(*pass.Claim);
        co_await Presenter().Progress().Play(pass, token);
    }
}

}
