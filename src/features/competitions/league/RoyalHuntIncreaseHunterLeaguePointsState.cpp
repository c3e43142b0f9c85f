#include "features/competitions/league/RoyalHuntIncreaseHunterLeaguePointsState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IWonGameService.hpp"
#include "features/hunt/IDuckHuntRuntimeService.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> RoyalHuntIncreaseHunterLeaguePointsState::Enter(CancellationToken) {
    const auto& table = _gameModesService->BlackJack();
    const auto* visit = table ? table->Resolve<BlackJack::IWonGameService>() : nullptr;
    const auto* hunt = _gameModesService->DuckHunt()->Resolve<Hunt::IDuckHuntRuntimeService>();
    const HunterLeagueRoyalHuntData& row = *_warmup->RoyalHuntData;
    const std::int64_t points =
        (hunt && hunt->HasMiss() ? row.Lose : row.Win) * (visit ? visit->VisitBet() : 1);
    _league->PointsToShow += points;
    _league->AddPoints(points);
    Foundation::StateMachine& machine = StateMachine();
    machine.RemoveState<RoyalHuntIncreaseHunterLeaguePointsState>();
    machine.EnterState<Hunt::RoyalHuntResolvePointsIncrementationState>();
    return {};
}

}
