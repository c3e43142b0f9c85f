#pragma once

#include "engine/time/DateTime.hpp"

#include <atomic>

namespace Foundation {

// The server's time now: one number that its clock writes every second and any thread reads.
class CurrentTime {
public:
    static engine::DateTime Now() { return engine::DateTime(engine::TimeSpan(_now.load())); }
    static void Set(engine::DateTime now) { _now = now.SinceYearOne().count(); }
    // How far this clock is ahead of UTC: the same as long as the game runs, another one after a flight.
    static engine::TimeSpan Offset() { return engine::TimeSpan(_offset.load()); }
    static void SetOffset(engine::TimeSpan offset) { _offset = offset.count(); }

private:
    inline static std::atomic<std::int64_t> _now = 0;
    inline static std::atomic<std::int64_t> _offset = 0;
};

}
