#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

// Tells the player the bet that he has just chosen.
class BetPopUp final {
public:
    void Show() const {
        const bool isMaxLevel = _nextDeckStorage->NeedToShowMaxBetView();
        _table->ShowNextDeck(isMaxLevel ? "MAX" : BetText(),
                             _deckLevelsService->GetNextDeckPopUpSprite(isMaxLevel),
                             _deckLevelsService->GetNextButtonColor(isMaxLevel));
    }
    // Raises the bet first.
    void ShowNext() const {
        _nextDeckStorage->UpdateAvailableMultipliers();
        _nextDeckStorage->IncrementNextDeck();
        Show();
    }

private:
    // Where there is no choice, what the next bet needs.
    std::string BetText() const {
        const auto next = _nextDeckStorage->BetToCome();
        return next ? fmt::format("x{} at {}<sprite=icons/energy>", next->RewardMultiplier, next->Energy)
                    : fmt::format("x{}", _deckLevelsService->GetMultiplier());
    }

    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
