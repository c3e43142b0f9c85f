#include "backend/GlobalTimeService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <cmath>

namespace BackEnd {

using namespace engine;
using Foundation::CurrentTime;

Task<DateTime> GlobalTimeService::FetchTime() {
    if (Publisher::GameDebugService::DebugEnabled(*_sdk))
        co_return _deviceClock->Now();
    const NakamaGetTimeCallback answer = co_await _nakamaService->Requests().GetGlobalTime();
    co_return DateTime::Read(answer.utc).value_or(_deviceClock->Now());
}

Task<> GlobalTimeService::Initialize() {
    _startTime = co_await FetchTime();
    FrameLoop& loop = FrameLoop::Current();
    _startedAt = loop.RealTime();
    CurrentTime::Set(_startTime);
    _ticks = loop.Every(FramePoint::Input, [this] { Tick(); });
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
