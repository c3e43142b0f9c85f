#include "boot/flow/ScenarioState.hpp"

#include "boot/IGameModesService.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Boot {

using namespace engine;
using Features::GlobalEvents::ContentType;

Task<> ScenarioState::AddScenario(ContentType contentType, std::function<Scenario(Scenarios& queue)> make) {
    auto& gameModes = _container->Get<IGameModesService>();
    auto& queue = *co_await gameModes.WaitForTableScenarios(StateMachine().CancellationToken());
    queue.Keep(contentType, make(queue));
}

}
