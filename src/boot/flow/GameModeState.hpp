#pragma once

#include "boot/flow/LoadState.hpp"

namespace Boot {

// A mode whose scene is there only as long as it is played.
class GameModeState : public LoadState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    explicit GameModeState(GlobalState state);

private:
    engine::Task<> Begin(engine::CancellationToken token);
    // Until the mode is ready; then events may add their own states to it.
    engine::Task<> WaitForInitialization(engine::CancellationToken token);

    struct Manners;
    const Manners& _manners;
};

}
