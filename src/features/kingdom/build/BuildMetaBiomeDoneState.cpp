#include "features/kingdom/build/BuildMetaBiomeDoneState.hpp"

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/kingdom/build/BuildMetaPrepareCongratulation.hpp"
#include "features/kingdom/buildings/CompleteBiomeMonoComponent.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaBiomeDoneState::Enter(CancellationToken token) {
    using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
    const auto& table = _gameModesService->BlackJack();
    table->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario)
        ->Keep(GlobalEvents::ContentType::BuildMeta,
               _scenarioFactory->Create(_balanceRewardsService->GetFullBiomeUpgradeReward()));
    table->Resolve<Markov::BlackJackMarkovProcessData>()->CleanUpCap();
    _runtimeService->ActiveBiomeActor->ResolveMonoComponent<CompleteBiomeMonoComponent>()->Complete();
    return EnterNext<BuildMetaPrepareCongratulation>(token);
}

}
