#include "features/blackjack/states/BlackJackTutorialNextDeckState.hpp"

#include "engine/ui/LastTap.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;

Task<> BlackJackTutorialNextDeckState::Enter(CancellationToken token) {
    LastTap::Current().Replace(); // it would end the lesson at once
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
