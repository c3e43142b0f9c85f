#include "features/blackjack/states/BlackJackResultBase.hpp"

#include "features/blackjack/states/BlackJackReloadState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;
using namespace Rewards;

Task<> BlackJackResultBase::Exit(CancellationToken) {
    _wallet->ShowWinnings();
    _scoreCounter->Set(0);
    _table->SetCardRootDefaultPosition();
    _cardViewService->ReturnViewsToPool();
    _gameService->ResetHand();
    return {};
}

Task<> BlackJackResultBase::FadeAllCards(const CancellationToken& token) {
    return token.IsCancelled() ? Task<>() : Tolerate(_cardViewService->FadeAllCards(MachineToken()));
}

void BlackJackResultBase::EndState(const CancellationToken& token) { EnterNext<BlackJackReloadState>(token); }

}
