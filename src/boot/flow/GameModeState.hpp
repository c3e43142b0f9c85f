#pragma once

#include "boot/flow/LoadState.hpp"

namespace Boot {

// A mode whose scene is there only as long as it is played. Where an error is lost meanwhile, nobody knows
// what still works, so the player comes back to the table.
class GameModeState final : public LoadState {
public:
    explicit GameModeState(GlobalState state) : LoadState(state) {}

    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;
    std::type_index Key() const override { return *Mode().Machine; }

private:
    engine::Task<> Begin(engine::CancellationToken token);
    // False when the event that the mode shows has ended meanwhile.
    engine::Task<bool> Load(engine::CancellationToken token);
    // Until the mode is ready; then events may add their own states to it.
    engine::Task<> WaitForInitialization(engine::CancellationToken token);

    engine::Subscription _lostErrors;
};

}
