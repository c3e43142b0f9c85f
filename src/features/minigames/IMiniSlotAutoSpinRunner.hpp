#pragma once

namespace Features::MiniGames {

// Lets the slot machine spin by itself.
class IMiniSlotAutoSpinRunner {
public:
    virtual ~IMiniSlotAutoSpinRunner() = default;
    virtual bool IsAutoSpinEnabled() const = 0;
    virtual void DisableAutoSpin() = 0;
};

}
