#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

namespace Features::BlackJack {

// Tells the player the bet that he has just chosen.
class BetPopUp final {
public:
    void Show() const {
        const bool isMaxLevel = _nextDeckStorage->NeedToShowMaxBetView();
        _table->ShowNextDeck(_deckLevelsService->GetMultiplier(),
                             _deckLevelsService->GetNextDeckPopUpSprite(isMaxLevel),
                             _deckLevelsService->GetNextButtonColor(isMaxLevel), isMaxLevel);
    }
    // Raises the bet first.
    void ShowNext() const {
        _nextDeckStorage->UpdateAvailableMultipliers();
        _nextDeckStorage->IncrementNextDeck();
        Show();
    }

private:
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
