#include "boot/modes/GameModesService.hpp"

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"

namespace Boot {

using namespace engine;

Task<> GameModesService::WaitForInitializationOf(GlobalState loadState, CancellationToken token) {
    const Place& machine = Of(loadState);
    const auto isInitialized = [&machine] { return machine && machine->Initialized(); };
    token.ThrowIfCancelled();
    if (!isInitialized())
        co_await Until(isInitialized, token);
}

Task<Features::BlackJack::IBlackJackCustomRewardsScenarioService*>
GameModesService::WaitForTableScenarios(CancellationToken token) {
    using Scenarios = Features::BlackJack::IBlackJackCustomRewardsScenarioService;
    co_await WaitForInitializationOf(GlobalState::LoadBlackJackState, std::move(token));
    co_return BlackJack()->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario);
}

}
