#include "features/globalevents/LongSleep.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::CurrentTime;

namespace {

constexpr TimeSpan openForLong = std::chrono::days(1); // half of what the calendars reach ahead
// Whoever just plays on isn't disturbed. The machine may stay awake while he is away.
constexpr TimeSpan shortestSleep = std::chrono::minutes(30);

}

Task<> LongSleep::Watch() {
    const CancellationToken token = _project->Token();
    const DateTime start = CurrentTime::Now();
    DateTime before, now = start;
    do {
        co_await NextFrame(token);
        before = std::exchange(now, CurrentTime::Now());
    } while (now - start < openForLong ||
             (now - before < shortestSleep && _input->SecondsAtRest() < TotalSeconds(shortestSleep)));
    const bool hasJustWokenUp = now - before >= shortestSleep;
    if (hasJustWokenUp && _requests->IsEmpty() && _table->IsQuiet())
        BeginAnew(); // before what has begun or ended meanwhile opens its windows, as the start does again
    else
        co_await _globalEventsRewardsService->ApplyGiveoutLogic([this] { return BeginAnewAtRest(); });
}

Task<> LongSleep::BeginAnewAtRest() {
    const CancellationToken token = _project->Token();
    for (bool haveLanded = false; !haveLanded;) {
        co_await WaitForRest(token);
        const Task<> landing = _flyingEffectsService->WaitForLast(token);
        haveLanded = landing.IsFinished();
        co_await landing;
    }
    BeginAnew();
}

void LongSleep::BeginAnew() {
    Log::GlobalEvent::Info("The game was open for long, it begins anew");
    _gameRestart->Restart();
}

Task<> LongSleep::WaitForRest(CancellationToken token) {
    constexpr double untilNextGift = 2; // of those that follow a hand or a window
    const FrameLoop& loop = FrameLoop::Current();
    double lastWork = loop.Time();
    co_await Until(
        [&] {
            if (!_requests->IsEmpty() || !_table->IsQuiet())
                lastWork = loop.Time();
            return std::min(loop.Time() - lastWork, _input->SecondsAtRest()) > untilNextGift;
        },
        token);
}

}
