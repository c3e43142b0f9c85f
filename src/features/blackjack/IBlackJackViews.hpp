#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::BlackJack {

// Sets the blackjack table: for the one state that prepares the mode.
class IBlackJackViews {
public:
    virtual ~IBlackJackViews() = default;
    // Dresses the table for the kingdom and puts the bet button, the deck, the energy bar, the score bar and
    // the hand's value on it. Once, before INextDeckStorage::Initialize.
    virtual void Initialize() = 0;
    // Makes the large animations, so that the first of them doesn't stutter.
    virtual engine::Task<> WarmUp(engine::CancellationToken token) = 0;
};

}
