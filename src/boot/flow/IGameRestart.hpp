#pragma once

namespace Boot {

// Begins the whole game anew, such as for a start that failed.
class IGameRestart {
public:
    virtual ~IGameRestart() = default;
    // At the end of this frame, once the last saves have reached the server.
    virtual void Restart() = 0;
    // The same when the player is gone: what he still had to save would come to the next one.
    virtual void RestartWithoutSaving() = 0;
};

}
