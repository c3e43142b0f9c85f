#pragma once

namespace Boot {

// Begins the whole game anew, for a start that failed.
class IGameRestart {
public:
    virtual ~IGameRestart() = default;
    // At the end of this frame.
    virtual void Restart() = 0;
};

}
