#include "boot/flow/BlackJackTapGuard.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/ui/LastTap.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"

namespace Boot {

using namespace engine;
using Features::BlackJack::IBlackJackInputToUIService;

IBlackJackInputToUIService* BlackJackTapGuard::Table() const {
    if (_gameStateMachine->CurrentState() != GlobalState::LoadBlackJackState ||
        !_gameModesService->BlackJack())
        return nullptr;
    return _gameModesService->BlackJack()->Resolve<IBlackJackInputToUIService>();
}

Task<bool> BlackJackTapGuard::LetsPanelsOpen() {
    auto* table = Table();
    if (!table || table->CanInput())
        co_return true;
    table->ClickAttempt();
    const auto asking = std::make_shared<char>();
    _asking = asking;
    const auto isFree = [this] {
        const auto* now = Table();
        return now && now->CanInput();
    };
    co_return co_await LastTap::Current().Wait(isFree, LastTap::AsLongAsItTakes); // on a slow line too
}

}
