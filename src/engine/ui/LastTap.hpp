#pragma once

#include "engine/base/Ref.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <limits>

namespace engine {

class SceneObject;

// What the player taps last is what happens, and it alone. Whoever can't follow a tap at once waits here.
class LastTap {
public:
    static constexpr double Patience = 3; // seconds in which he still expects what he has tapped
    static constexpr double AsLongAsItTakes = std::numeric_limits<double>::infinity();

    explicit LastTap(FrameLoop&) {}
    // Of the running game.
    static LastTap& Current() { return FrameLoop::Current().Part<LastTap>(); }

    // By a new tap, or by what has come between the player and his last one, such as a window.
    void Replace(Ref<SceneObject> tapped = {});
    // True as soon as the last tap can be followed. False when it was replaced before, or he has waited in
    // vain.
    Task<bool> Wait(std::function<bool()> canBeFollowed, double patience = Patience);
    // Whether the last tap was on this one and still waits: it looks pressed meanwhile.
    bool KeepsWaiting(const SceneObject& tapped) const { return _tapped == &tapped && !_waiting.expired(); }

private:
    int _number = 0;
    Ref<SceneObject> _tapped;
    std::weak_ptr<void> _waiting; // kept by whoever waits to follow it
};

}
