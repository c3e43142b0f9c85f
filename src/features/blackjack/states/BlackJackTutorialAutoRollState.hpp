#pragma once

#include "features/blackjack/states/BlackJackGuidedState.hpp"

namespace Features::BlackJack {

// Hold the deck.
class BlackJackTutorialAutoRollState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void OnNextDeckClick() override {}
    engine::Task<> OnHandDealt() override;
};

}
