#include "boot/flow/BlackJackTapGuard.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"

namespace Boot {

using namespace engine;

bool BlackJackTapGuard::LetsPanelsOpen() {
    if (_gameStateMachine->CurrentState() != GlobalState::LoadBlackJackState ||
        !_gameModesService->BlackJack())
        return true;
    auto* input = _gameModesService->BlackJack()->Resolve<Features::BlackJack::IBlackJackInputToUIService>();
    if (!input || input->CanInput())
        return true;
    input->ClickAttempt();
    return false;
}

}
