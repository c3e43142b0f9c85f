#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

namespace Features::BlackJack {

// Shows the new bet when the player has changed it.
class BetPopUp final {
public:
    void Show() const {
        const bool isMaxLevel = _nextDeckStorage->NeedToShowMaxBetView();
        _table->ShowNextDeck(_deckLevelsService->GetMultiplier(),
                             _deckLevelsService->GetNextDeckPopUpSprite(isMaxLevel),
                             _deckLevelsService->GetNextButtonColor(isMaxLevel), isMaxLevel);
    }

private:
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
