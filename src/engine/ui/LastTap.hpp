#pragma once

#include "engine/tasks/FrameLoop.hpp"

#include <limits>

namespace engine {

// What the player taps last is what happens, and it alone. Whoever can't follow a tap at once waits here.
class LastTap {
public:
    static constexpr double Patience = 3; // seconds in which he still expects what he has tapped
    static constexpr double AsLongAsItTakes = std::numeric_limits<double>::infinity();

    explicit LastTap(FrameLoop&) {}
    // Of the running game.
    static LastTap& Current() { return FrameLoop::Current().Part<LastTap>(); }

    // By a new tap, or by what has come between the player and his last one, such as a window.
    void Replace() { ++_number; }
    // True as soon as the last tap can be followed. False when it was replaced before, or he has waited in
    // vain.
    Task<bool> Wait(std::function<bool()> canBeFollowed, double patience = Patience) const;

private:
    int _number = 0;
};

}
