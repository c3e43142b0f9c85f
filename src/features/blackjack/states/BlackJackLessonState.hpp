#pragma once

#include "features/blackjack/states/BlackJackGuidedState.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

namespace Features::BlackJack {

// A lesson that a mere tap on the deck doesn't end: it comes back with the next hands until the player has
// done what it shows, or has seen it three times.
class BlackJackLessonState : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) final;

protected:
    explicit BlackJackLessonState(Presentation::StageId lesson) : _lesson(lesson) {}
    engine::Task<> OnHandDealt() override;

private:
    virtual void Point() = 0;
    // The hand points on while the cards come, for who taps too quickly to see it before.
    void OnDeckClick() final { BlackJackGameLoopState::OnDeckClick(); }

    const Presentation::StageId _lesson;
    int _hands = 0; // since the start of the game
    bool _wasShown = false;
    engine::Inject<Ui::IPanelTapGuard> _tapGuard;
};

}
