#pragma once

#include "features/blackjack/states/BlackJackGuidedState.hpp"

namespace Features::BlackJack {

// Raise the bet.
class BlackJackTutorialNextDeckState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void OnDeckClick() override;
    void OnNextDeckClick() override;
    void Complete();
};

}
