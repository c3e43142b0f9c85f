#include "features/blackjack/states/BlackJackTutorialCoreGameLoopState.hpp"

#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::StageId;

Task<> BlackJackTutorialCoreGameLoopState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter BlackJack Core");
    _screen->SetDeckAlone(true);
    _pointer->PointAtDeck();
    return BlackJackGameLoopState::Enter(token);
}

Task<> BlackJackTutorialCoreGameLoopState::OnHandDealt() {
    constexpr int stepsToComplete = 2;
    if (++_tutorialSteps >= stepsToComplete)
        co_await _tutorialService->CompleteTutorial(StageId::BlackJack);
}

Task<> BlackJackTutorialCoreGameLoopState::Exit(CancellationToken token) {
    _screen->SetDeckAlone(!_tutorialService->GetTutorialStage(StageId::BlackJack).IsCompleted);
    return BlackJackGuidedState::Exit(token);
}

}
