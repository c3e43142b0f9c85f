#include "boot/flow/ScenarioState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"

namespace Boot {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> ScenarioState::AddScenario(ContentType contentType, std::function<Scenario(Scenarios& queue)> make) {
    auto& gameModes = _container->Get<IGameModesService>();
    co_await gameModes.WaitForInitializationOf(GlobalState::LoadBlackJackState,
                                               StateMachine().CancellationToken());
    auto& queue = *gameModes.BlackJack()->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario);
    queue.Keep(contentType, make(queue));
}

}
