#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/time/DateTime.hpp"
#include "foundation/values/NotifiedProperty.hpp"

namespace Foundation {

// Counts down to an end on the server's clock, every half second, and says once when the clock has left the
// range from start to end. Make it with engine::Make. The source is its creator's: cancelling the counter
// cancels all that runs under the same source.
class DateTimeCounter final : public engine::Object {
public:
    DateTimeCounter(engine::DateTime startDate, engine::DateTime endDate, engine::CancellationSource cts);

    // What is left; negative after the end.
    NotifiedProperty<engine::TimeSpan> Time;
    engine::Event<> OnTimerCompleted;

    void Add(engine::TimeSpan timeSpan) { _endDate += timeSpan; }
    void Cancel() { _cts.Cancel(); }
    void Dispose() { Cancel(); }

private:
    engine::Task<> Count();

    engine::CancellationSource _cts;
    engine::DateTime _startDate;
    engine::DateTime _endDate;
};

}
