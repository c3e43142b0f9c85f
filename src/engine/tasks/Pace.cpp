/*
 * Raises the speed of the current Pace call by call, and divides pauses by that speed.
 */
#include "engine/tasks/Pace.hpp"

#include <algorithm>

namespace engine {

void GrowingPace::Next() {
    constexpr int atUsualPace = 3;
    constexpr double growth = 0.25, fastest = 3;
    // A _count of 5 gives 1.5 times _usual; from 11 on it stays at 3 times.
    Pace::Current().SetSpeed(_usual * std::clamp(1 + growth * (++_count - atUsualPace), 1.0, fastest));
}

Task<> Pause(double seconds, CancellationToken token) {
    const Pace& pace = Pace::Current();
    if (pace.IsInstant())
        token.ThrowIfCancelled();
    else
        co_await Seconds(seconds / pace.Speed(), token);
}

}
