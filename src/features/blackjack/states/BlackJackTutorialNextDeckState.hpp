#pragma once

#include "features/blackjack/states/BlackJackLessonState.hpp"

namespace Features::BlackJack {

// Raise the bet, which completes it whenever he does so (BetChoice).
class BlackJackTutorialNextDeckState final : public BlackJackLessonState {
public:
    BlackJackTutorialNextDeckState() : BlackJackLessonState(Presentation::StageId::BlackJackNextDeck) {}

private:
    void Point() override { _pointer->PointAtNextDeck(); }
};

}
