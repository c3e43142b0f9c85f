#pragma once

#include "engine/reflection/Reflection.hpp"

#include <chrono>
#include <compare>

namespace engine {

// A span of time, exact to 100 nanoseconds.
using TimeSpan = std::chrono::duration<std::int64_t, std::ratio<1, 10'000'000>>;
constexpr double TotalSeconds(TimeSpan span) { return std::chrono::duration<double>(span).count(); }

// A calendar date with its time, without a time zone. It counts from January 1 of the year 1, which is also
// the value of a date that was never set.
class DateTime {
public:
    constexpr DateTime() = default;
    constexpr explicit DateTime(TimeSpan sinceYearOne) : _sinceYearOne(sinceYearOne) {}
    DateTime(int year, int month, int day, int hour = 0, int minute = 0, int second = 0);
    static DateTime FromUnixSeconds(double seconds);
    // Reads "2026-12-23 18:30:00"; none when the text has another form or names no real date.
    static std::optional<DateTime> Parse(std::string_view text);
    // Reads the other usual forms too, such as "2026-12-23T18:30:00.5+02:00", "12/23/2026 6:30 PM" and "Wed,
    // 23 Dec 2026 18:30:00 GMT": the time as it is written, whatever its offset.
    static std::optional<DateTime> Read(std::string_view text);

    constexpr TimeSpan SinceYearOne() const { return _sinceYearOne; }
    double UnixSeconds() const;
    constexpr bool IsSet() const { return _sinceYearOne != TimeSpan::zero(); }
    // Midnight of the same day.
    DateTime Date() const;
    int Year() const { return int(Calendar().year()); }
    int Month() const { return int(unsigned(Calendar().month())); }
    int Day() const { return int(unsigned(Calendar().day())); }
    // "2026-12-23 18:30:00", on every machine.
    std::string Text() const;

    constexpr auto operator<=>(const DateTime&) const = default;
    constexpr DateTime operator+(TimeSpan span) const { return DateTime(_sinceYearOne + span); }
    constexpr DateTime operator-(TimeSpan span) const { return DateTime(_sinceYearOne - span); }
    constexpr TimeSpan operator-(DateTime other) const { return _sinceYearOne - other._sinceYearOne; }
    constexpr DateTime& operator+=(TimeSpan span) { return *this = *this + span; }

private:
    std::chrono::year_month_day Calendar() const;
    TimeSpan _sinceYearOne{};
};

template <>
struct TextForm<DateTime> {
    // "2026-12-23T18:30:00", as stored data has it everywhere.
    static std::string ToText(const DateTime& value) {
        std::string text = value.Text();
        text[text.find(' ')] = 'T';
        return text;
    }
    static bool FromText(DateTime& value, std::string_view text) {
        const auto parsed = DateTime::Read(text);
        if (parsed)
            value = *parsed;
        return parsed.has_value();
    }
};

}
