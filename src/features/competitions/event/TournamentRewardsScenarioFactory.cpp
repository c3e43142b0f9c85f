#include "features/competitions/event/TournamentRewardsScenarioFactory.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"

namespace Features::Competitions {

using namespace engine;
using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;

Share<BlackJack::IBlackJackCustomRewardsScenario>
TournamentRewardsScenarioFactory::Create(Scenarios& scenarioService) {
    const auto scenario = _project->Create<BlackJackTournamentRewardsScenario>(scenarioService);
    _waiting = &*scenario;
    return scenario;
}

Task<> TournamentRewardsScenarioFactory::PlaySoon() {
    if (_payout->EndedRuns().empty())
        return {};
    return _globalEventsRewardsService->ApplyGiveoutLogic([this] { return Play(); });
}

Task<> TournamentRewardsScenarioFactory::Play() {
    auto& table = *_gameModesService->BlackJack();
    auto& queue = *table.ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario);
    if (!_waiting)
        queue.Keep(GlobalEvents::ContentType::TournamentRewards, Create(queue));
    // Whoever waits for a quiet table, such as the next day's calendar, comes after it.
    table.Resolve<BlackJack::IBlackJackInputToUIService>()->LockInput();
    return table.EnterState<BlackJack::BlackJackResolveScenarioState>();
}

}
