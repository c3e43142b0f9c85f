#include "boot/flow/BlackJackTapGuard.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Together.hpp"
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
    constexpr double patience = 0.8; // the last coins of a hand fly over a table that looks free
    _waiting.Cancel();
    auto* table = Table();
    if (!table || table->CanInput())
        co_return true;
    table->ClickAttempt();
    _waiting = {};
    const CancellationToken token = _waiting.Token();
    const double end = FrameLoop::Current().Time() + patience;
    const auto isDecided = [this, end] {
        const auto* now = Table();
        return !now || now->CanInput() || FrameLoop::Current().Time() > end;
    };
    if (co_await WasCancelled(Until(isDecided, token)))
        co_return false;
    table = Table();
    co_return table && table->CanInput();
}

}
