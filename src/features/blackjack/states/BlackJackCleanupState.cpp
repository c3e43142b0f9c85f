#include "features/blackjack/states/BlackJackCleanupState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> BlackJackCleanupState::Enter(CancellationToken) {
    _screen->DisableScene();
    _gameService->Cleanup();
    _payment->LeaveTable();
    _cardViewService->ReturnViewsToPool();
    _screen->ClosePanel();
    if (auto* flyingEffects = _flyingEffectsService.Find())
        if (const auto eventCards = flyingEffects->EventCardEffect())
            eventCards->RemoveAll();
    return {};
}

}
