#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::BlackJack {

// The base of the steps in which a hand is played.
class BlackJackState : public Foundation::State {
protected:
    // For animations that go on when their step has ended.
    engine::CancellationToken MachineToken() const { return StateMachine().CancellationToken(); }

    bool IsSimulation() const { return _gameSimulator->IsSimulation(); }
    // What the hand can go on without, such as an animation or a payment that the server refuses: its failure
    // is logged, and it may end early.
    engine::Task<> Tolerate(engine::Task<> step) const;

    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
