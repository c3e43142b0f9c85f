#pragma once

#include "features/blackjack/states/BlackJackLessonState.hpp"

namespace Features::BlackJack {

// Hold the deck.
class BlackJackTutorialAutoRollState final : public BlackJackLessonState {
public:
    BlackJackTutorialAutoRollState() : BlackJackLessonState(Presentation::StageId::BlackJackAutoRoll) {}

private:
    void Point() override { _pointer->PointAtDeck(TutorialPointer::Gesture::Hold); }
    engine::Task<> OnHandDealt() override {
        return IsAutoRoll() ? _tutorialService->CompleteTutorial(Presentation::StageId::BlackJackAutoRoll)
                            : BlackJackLessonState::OnHandDealt();
    }
};

}
