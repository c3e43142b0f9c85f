#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "foundation/text/BetText.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// Raises the bet for a tap, and tells the player the one that he has chosen.
class BetChoice final {
public:
    void Show() const {
        const auto next = _nextDeckStorage->BetToCome(); // where there is no choice
        _table->ShowNextDeck(
            next ? Foundation::BetToComeText(next->RewardMultiplier, next->Energy, "icons/energy")
                 : Foundation::BetText(_deckLevelsService->GetMultiplier()),
            _nextDeckStorage->NeedToShowMaxBetView());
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
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<INextDeckStorage> _nextDeckStorage;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
