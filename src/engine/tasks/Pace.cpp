#include "engine/tasks/Pace.hpp"

namespace engine {

Task<> Pause(double seconds, CancellationToken token) {
    const Pace& pace = Pace::Current();
    if (pace.IsInstant())
        token.ThrowIfCancelled();
    else
        co_await Seconds(seconds / pace.Speed(), token);
}

}
