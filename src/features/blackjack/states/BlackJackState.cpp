#include "features/blackjack/states/BlackJackState.hpp"

#include "foundation/tasks/Tolerate.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackState::Tolerate(Task<> step) const {
    return Foundation::Tolerate<Log::Gameplay>("A hand goes on without one of its steps:", std::move(step),
                                               MachineToken());
}

}
