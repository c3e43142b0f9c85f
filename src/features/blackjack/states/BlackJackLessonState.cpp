#include "features/blackjack/states/BlackJackLessonState.hpp"

#include "engine/ui/LastTap.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackLessonState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter {}", NameOf(_lesson));
    // A tap on the deck that still waits would deal before a new lesson is seen. One on a button is followed.
    const bool isNew = !std::exchange(_wasShown, true);
    if (isNew && !_tapGuard->IsAsked())
        LastTap::Current().Replace();
    Point();
    return BlackJackGameLoopState::Enter(token);
}

Task<> BlackJackLessonState::OnHandDealt() {
    constexpr int mostHands = 3;
    if (++_hands >= mostHands && !_tutorialService->GetTutorialStage(_lesson).IsCompleted)
        co_await _tutorialService->CompleteTutorial(_lesson);
}

}
