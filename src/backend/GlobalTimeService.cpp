#include "backend/GlobalTimeService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/time/ZoneOffset.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <cmath>

namespace BackEnd {

using namespace engine;
using Foundation::CurrentTime;

Task<> GlobalTimeService::FetchTime() {
    if (!Publisher::GameDebugService::DebugEnabled(*_sdk)) {
        const NakamaGetTimeCallback answer = co_await _nakamaService->Requests().GetGlobalTime();
        if (const auto time = DateTime::Read(answer.utc))
            co_return StartAt(*time, ReadZoneOffset(answer.utc).value_or(TimeSpan()), answer.CameAt);
    }
    StartAt(_deviceClock->Now(), _deviceClock->Offset(), FrameLoop::Current().RealTime());
}

void GlobalTimeService::StartAt(DateTime time, TimeSpan offset, double realTime) {
    _startTime = time;
    _startedAt = realTime;
    CurrentTime::SetOffset(offset);
    Tick();
}

Task<> GlobalTimeService::Initialize() {
    co_await FetchTime();
    _ticks = FrameLoop::Current().Every(FramePoint::Input, [this] { Tick(); });
    StartDay();
}

void GlobalTimeService::Tick() {
    const double passed = std::floor(FrameLoop::Current().RealTime() - _startedAt + 1e-6);
    CurrentTime::Set(_startTime + std::chrono::seconds(std::int64_t(passed)));
}

void GlobalTimeService::StartDay() {
    const DateTime today = CurrentTime::Now().Date();
    _nextDayCounter = Make<Foundation::DateTimeCounter>(today, today + std::chrono::days(1), _cts);
    _dayEnds = _nextDayCounter->OnTimerCompleted.Subscribe([this] {
        StartDay(); // first, so that a handler's error can't end the days
        _nextDayStarted.Raise();
    });
}

}
