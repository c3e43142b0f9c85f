#include "features/globalevents/LongSleep.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

#include <algorithm>
#include <limits>

namespace Features::GlobalEvents {

using namespace engine;
using Foundation::CurrentTime;

namespace {

constexpr TimeSpan openForLong = std::chrono::days(1); // what the calendars reach ahead
// Whoever just plays on isn't disturbed. The machine may stay awake while he is away.
constexpr TimeSpan shortestSleep = std::chrono::minutes(30);

}

Task<> LongSleep::Watch() {
    const CancellationToken token = _project->Token();
    const DateTime start = CurrentTime::Now();
    DateTime now = start;
    for (bool isBack = false; !isBack || now - start < openForLong;) {
        const DateTime before = now;
        const double rest = _input->SecondsAtRest();
        co_await NextFrame(token);
        now = CurrentTime::Now();
        isBack = now - before >= shortestSleep ||
                 (rest >= TotalSeconds(shortestSleep) && _input->SecondsAtRest() < rest);
    }
    // Before what has begun or ended meanwhile opens its windows, as the start does again.
    if (_requests->IsEmpty() && _table->IsQuiet())
        co_return BeginAnew();
    while (true) {
        co_await _globalEventsRewardsService->ApplyGiveoutLogic([this] { return BeginAnewAtRest(); });
        co_await WaitForRest(token, std::numeric_limits<double>::infinity());
    }
}

Task<> LongSleep::BeginAnewAtRest() {
    constexpr double patience = 5; // with who plays on: the day's gift waits for its turn behind this one
    const CancellationToken token = _project->Token();
    for (bool haveLanded = false; !haveLanded;) {
        if (!co_await WaitForRest(token, patience))
            co_return;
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

Task<bool> LongSleep::WaitForRest(CancellationToken token, double patience) {
    constexpr double untilNextGift = 2; // of those that follow a hand or a window
    const FrameLoop& loop = FrameLoop::Current();
    const double start = loop.Time();
    double lastWork = start;
    const auto isAtRest = [&] {
        return std::min(loop.Time() - lastWork, _input->SecondsAtRest()) > untilNextGift;
    };
    co_await Until(
        [&] {
            if (!_requests->IsEmpty() || !_table->IsQuiet())
                lastWork = loop.Time();
            return isAtRest() || loop.Time() - start > patience;
        },
        token);
    co_return isAtRest();
}

}
