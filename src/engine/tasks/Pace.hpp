#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace engine {

// How fast the game shows what happens. Tweens, clips, particles and pauses ask it themselves, each when it
// begins, so whoever starts them need not; rules and clocks keep their own time.
class Pace {
public:
    explicit Pace(FrameLoop&) {}
    // Of the running game.
    static Pace& Current() { return FrameLoop::Current().Part<Pace>(); }

    // 2 shows everything in half its time.
    double Speed() const { return _speed; }
    void SetSpeed(double speed) { _speed = speed; }

    // For a game that plays by itself: whatever ends is at its end as soon as it begins.
    bool IsInstant() const { return _isInstant; }
    void SetInstant(bool isInstant) {
        _isInstant = isInstant;
        if (isInstant)
            TurnedInstant.Raise();
    }
    // Nobody plays from now on, so whoever waits for a tap needn't any longer.
    Event<> TurnedInstant;

private:
    double _speed = 1;
    bool _isInstant = false;
};

// Many things of one kind must not bore: from the third one on, each is shown faster than the last.
class GrowingPace {
public:
    GrowingPace() = default;
    GrowingPace(const GrowingPace&) = delete;
    GrowingPace& operator=(const GrowingPace&) = delete;
    ~GrowingPace() { Pace::Current().SetSpeed(_usual); }
    // Before each of them.
    void Next();

private:
    const double _usual = Pace::Current().Speed();
    int _count = 0;
};

// A moment for the player's eyes, as long as the pace leaves it.
Task<> Pause(double seconds, CancellationToken token = {});

}
