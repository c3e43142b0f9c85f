#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/CompletionSource.hpp"
#include "foundation/tasks/SoloControl.hpp"

#include <deque>
#include <functional>
#include <optional>

namespace Foundation {

using SoloAction = std::function<engine::Task<>(engine::CancellationToken)>;

// Runs actions one at a time. A caller waits for its turn, or is refused while another has his. Nobody who
// comes later passes the queue.
class SoloThread final : public engine::Object {
public:
    // Raised when a turn ends and nobody waits.
    engine::Event<> BecameIdle;

    bool IsBusy() const { return _isBusy; }
    engine::Task<SoloControl> ScheduleSolo();
    engine::Task<> ScheduleSolo(SoloAction soloAction, engine::CancellationToken cancellationToken);
    // False when somebody has a turn; the action then never runs.
    bool TrySolo(SoloAction action, engine::CancellationToken cancellationToken);
    // Under the token that Dispose cancels.
    bool TrySolo(SoloAction action) { return TrySolo(std::move(action), GetToken()); }
    // Ends the waits for a turn as cancelled; the turn that is taken goes on.
    void BreakSchedule();
    void Dispose();

private:
    friend class SoloControl;
    engine::CancellationToken GetToken();
    void SetBusy() { _isBusy = true; }
    void SetPending();

    std::deque<engine::CompletionSource<>> _queue;
    std::optional<engine::CancellationSource> _cancellationTokenSource;
    bool _isBusy = false;
};

}
