#include "features/blackjack/states/BlackJackTutorialNextDeckState.hpp"

#include "features/blackjack/states/BlackJackGameLoopState.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;

Task<> BlackJackTutorialNextDeckState::Enter(CancellationToken token) {
    _pointer->PointAtNextDeck();
    return BlackJackGameLoopState::Enter(token);
}

void BlackJackTutorialNextDeckState::OnDeckClick() {
    Complete();
    BlackJackGuidedState::OnDeckClick();
}

void BlackJackTutorialNextDeckState::OnNextDeckClick() {
    Complete();
    BlackJackGameLoopState::OnNextDeckClick();
}

void BlackJackTutorialNextDeckState::Complete() {
    _pointer->Hide();
    _tutorialService->CompleteTutorial(StageId::BlackJackNextDeck);
}

}
