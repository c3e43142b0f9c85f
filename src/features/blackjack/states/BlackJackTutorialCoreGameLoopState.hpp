#pragma once

#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/BlackJackGuidedState.hpp"

namespace Features::BlackJack {

// Tap the deck. The second hand completes it.
class BlackJackTutorialCoreGameLoopState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void OnNextDeckClick() override {}
    engine::Task<> OnHandDealt() override;

    int _tutorialSteps = 0;
    engine::Inject<IBlackJackScreen> _screen;
};

}
