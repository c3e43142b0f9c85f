#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::BlackJack {

// The base of the steps in which a hand is played.
class BlackJackState : public Foundation::State {
protected:
    // Goes on to the next step, unless this one was left meanwhile: an answer that comes when the player is
    // already in another mode must not bring the hand back.
    template <class Next>
    void EnterNext(const engine::CancellationToken& token) {
        if (!token.IsCancelled())
            StateMachine().EnterState<Next>();
    }
    // For animations that go on when their step has ended.
    engine::CancellationToken MachineToken() const { return StateMachine().CancellationToken(); }

    bool IsSimulation() const { return _gameSimulator->IsSimulation(); }
    // A moment for the player's eyes, true when it was cancelled.
    static engine::Task<bool> Pause(float seconds, engine::CancellationToken token);
    // What the hand can go on without, such as an animation or a payment that the server refuses: its failure
    // is logged, and it may end early.
    engine::Task<> Tolerate(engine::Task<> step) const;

    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
