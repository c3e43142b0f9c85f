#include "backend/GlobalTimeService.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <cmath>
#include <ctime>

namespace BackEnd {

using namespace engine;
using Foundation::CurrentTime;

namespace {

DateTime DeviceTime() {
    const std::time_t now = std::time(nullptr);
    std::tm local{};
    localtime_r(&now, &local);
    return DateTime(local.tm_year + 1900, local.tm_mon + 1, local.tm_mday, local.tm_hour, local.tm_min,
                    std::min(local.tm_sec, 59));
}

}

Task<DateTime> GlobalTimeService::FetchTime() {
    if (Publisher::GameDebugService::DebugEnabled(*_sdk))
        co_return DeviceTime();
    const NakamaGetTimeCallback answer = co_await _nakamaService->Requests().GetGlobalTime();
    co_return DateTime::Read(answer.utc).value_or(DeviceTime());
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
