#include "features/blackjack/states/BlackJackState.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<bool> BlackJackState::Pause(float seconds, CancellationToken token) {
    return WasCancelled(engine::Pause(seconds, std::move(token)));
}

Task<> BlackJackState::Tolerate(Task<> step) const {
    return Foundation::Tolerate<Log::Gameplay>("A hand goes on without one of its steps:", std::move(step),
                                               MachineToken());
}

}
