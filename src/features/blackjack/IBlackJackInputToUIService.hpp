#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::BlackJack {

// Tells the rest of the screen whether the hand allows taps just now.
class IBlackJackInputToUIService {
public:
    virtual ~IBlackJackInputToUIService() = default;
    virtual void LockInput() = 0;
    virtual void UnlockInput() = 0;
    virtual bool CanInput() const = 0;
    // At once when it allows them; otherwise when the hand is over, though the next one may follow by itself.
    virtual engine::Task<> WaitForInput(engine::CancellationToken token) = 0;
    // A tap that was refused; it ends a running auto-roll.
    virtual void ClickAttempt() = 0;
};

}
