#pragma once

#include "backend/DeviceClock.hpp"
#include "backend/INakamaService.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "publisher/IPublisherSdk.hpp"

namespace BackEnd {

class IGlobalTimeService {
public:
    virtual ~IGlobalTimeService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual engine::Event<>& NextDayStarted() = 0;
    // Counts down to midnight. Each day has its own.
    virtual Foundation::DateTimeCounter& NextDayCounter() = 0;
};

// Takes the time from the server once and keeps it from then on, by whole seconds, through the machine's
// sleep. All dates of the game are read from Foundation::CurrentTime.
class GlobalTimeService final : public engine::Object, public IGlobalTimeService, public engine::IDisposable {
public:
    engine::Task<> Initialize() override;
    engine::Event<>& NextDayStarted() override { return _nextDayStarted; }
    Foundation::DateTimeCounter& NextDayCounter() override { return *_nextDayCounter; }
    void Dispose() override { _cts.Cancel(); }

private:
    engine::Task<> FetchTime();
    void StartAt(engine::DateTime time, engine::TimeSpan offset, double realTime);
    void Tick();
    void StartDay();

    engine::Event<> _nextDayStarted;
    engine::Share<Foundation::DateTimeCounter> _nextDayCounter;
    engine::CancellationSource _cts;
    engine::DateTime _startTime;
    double _startedAt = 0;
    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<IDeviceClock> _deviceClock;
    engine::Inject<Publisher::IPublisherSdk> _sdk;
    engine::Subscription _ticks;
    engine::Subscription _dayEnds;
};

}
