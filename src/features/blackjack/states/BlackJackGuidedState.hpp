#pragma once

#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "features/blackjack/states/TutorialPointer.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// The first hands of a new player. They are hands like all others, with a hand that points at what to do
// next, until the player has done it.
class BlackJackGuidedState : public BlackJackGameLoopState {
public:
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void OnDeckClick() override;

    engine::Inject<TutorialPointer> _pointer;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
