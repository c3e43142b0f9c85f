#include "foundation/values/DateTimeCounter.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Foundation {

using namespace engine;

DateTimeCounter::DateTimeCounter(DateTime startDate, DateTime endDate, CancellationSource cts)
    : _cts(std::move(cts)),
      _startDate(startDate),
      _endDate(endDate) {
    Count();
}

Task<> DateTimeCounter::Count() {
    const CancellationToken token = _cts.Token();
    Time.SetValue(_endDate - CurrentTime::Now());
    for (;;) {
        co_await Seconds(0.5, token);
        const DateTime now = CurrentTime::Now();
        Time.SetValue(_endDate - now);
        if (now < _startDate || now > _endDate)
            break;
    }
    OnTimerCompleted.Raise();
}

}
