#pragma once

#include "engine/time/DateTime.hpp"

#include <atomic>

namespace Foundation {

// The server's time now: one number that its clock writes every second and any thread reads.
class CurrentTime {
public:
    static engine::DateTime Now() { return engine::DateTime(engine::TimeSpan(_now.load())); }
    static void Set(engine::DateTime now) { _now = now.SinceYearOne().count(); }

private:
    inline static std::atomic<std::int64_t> _now = 0;
};

}
