#include "features/blackjack/states/BlackJackSetupDeckLevelState.hpp"

#include "features/blackjack/states/BlackJackSetupDeckState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackSetupDeckLevelState::Enter(CancellationToken) {
    _nextDeckStorage->UpdateAvailableMultipliers();
    return StateMachine().EnterState<BlackJackSetupDeckState>();
}

}
