#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

// Raises the bet for a tap, and tells the player the one that he has chosen.
class BetPopUp final {
public:
    void Show() const {
        const bool isMaxLevel = _nextDeckStorage->NeedToShowMaxBetView();
        _table->ShowNextDeck(isMaxLevel ? "MAX" : BetText(),
                             _deckLevelsService->GetNextDeckPopUpSprite(isMaxLevel),
                             _deckLevelsService->GetNextButtonColor(isMaxLevel));
    }
    void ShowNext() const {
        Raise();
        Show();
    }
    // Who has done so needs no lesson in it.
    void Raise() const {
        constexpr auto lesson = Presentation::StageId::BlackJackNextDeck;
        _nextDeckStorage->UpdateAvailableMultipliers();
        _nextDeckStorage->IncrementNextDeck();
        if (!_tutorialService->GetTutorialStage(lesson).IsCompleted)
            _tutorialService->CompleteTutorial(lesson);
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
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
