#include "features/blackjack/states/BlackJackTutorialAutoRollState.hpp"

#include "engine/ui/LastTap.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;

Task<> BlackJackTutorialAutoRollState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter BlackJack AutoRoll");
    LastTap::Current().Replace(); // it would end the lesson at once
    _pointer->PointAtDeck(TutorialPointer::Gesture::Hold);
    return BlackJackGameLoopState::Enter(token);
}

Task<> BlackJackTutorialAutoRollState::OnHandDealt() {
    return _tutorialService->CompleteTutorial(StageId::BlackJackAutoRoll);
}

}
