#include "features/plinko/states/PlinkoReloadGameState.hpp"

#include "features/plinko/states/PlinkoGiveout.hpp"
#include "features/plinko/states/PlinkoProgressRewardsState.hpp"
#include "features/plinko/states/PlinkoResolveGameLoopState.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoReloadGameState::Enter(CancellationToken token) {
    SetupGiveout(*_panelService);
    _dataService->GiveOutBag();
    const bool hasNextStage = _dataService->HasNextStage();
    if (hasNextStage)
        _dataService->EnterNextStage();
    else
        _analyticService->PlinkoAllRewardsClaimed();
    const Task<> saved = _dataService->Save();
    co_await _giveoutRewardsService->PlayRewardsGiveout().Under(token);
    co_await saved.Under(token);
    const Task<> hidden = Presenter().Hide();
    const Task<> celebration = Celebrate(token);
    co_await hidden.Under(token);
    Presenter().Progress().SpawnAllRewards();
    co_await celebration;
    if (hasNextStage) // whose prizes the tickets may reach too
        co_return co_await EnterNext<PlinkoProgressRewardsState>(token);
    co_await RefitBet().Under(token);
    co_await EnterNext<PlinkoResolveGameLoopState>(token);
}

}
