#include "features/blackjack/states/BlackJackState.hpp"

#include "engine/tasks/Pace.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<bool> BlackJackState::Pause(float seconds, CancellationToken token) {
    return WasCancelled(engine::Pause(seconds, std::move(token)));
}

Task<> BlackJackState::Tolerate(Task<> step) const {
    try {
        co_await step;
    } catch (const Cancelled&) {
        MachineToken().ThrowIfCancelled(); // the whole game closes
    } catch (const std::exception& error) {
        Log::Gameplay::Error("A hand goes on without one of its steps: {}", error.what());
    }
}

}
