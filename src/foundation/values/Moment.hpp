#pragma once

#include "engine/time/ZoneOffset.hpp"
#include "foundation/values/CurrentTime.hpp"

namespace Foundation {

// When something ends or began that lasts an hour wherever the player is by then. It is stored in UTC, and is
// a date of the game's clock to all who use it. What is counted by days, such as a streak, is a plain date.
class Moment {
public:
    Moment() = default;
    Moment(engine::DateTime date) : _utc(date.IsSet() ? date - CurrentTime::Offset() : date) {}
    operator engine::DateTime() const { return _isVague ? std::max(_utc, Local()) : Local(); }
    // Records of older versions don't say whether they have UTC or the player's own time. What gives him
    // something is then the later of both; this is the earlier one, for what he waits for.
    engine::DateTime Earliest() const { return _isVague ? std::min(_utc, Local()) : Local(); }
    bool IsSet() const { return _utc.IsSet(); }
    Moment& operator+=(engine::TimeSpan span) { return *this = engine::DateTime(*this) + span; }
    bool operator==(const Moment&) const = default;

private:
    friend engine::TextForm<Moment>;
    engine::DateTime Local() const { return _utc.IsSet() ? _utc + CurrentTime::Offset() : _utc; }

    engine::DateTime _utc;
    bool _isVague = false;
};

}

template <>
struct engine::TextForm<Foundation::Moment> {
    // "2026-12-23T16:30:00Z"
    static std::string ToText(const Foundation::Moment& value) {
        return TextForm<DateTime>::ToText(value._utc) + (value._isVague || !value._utc.IsSet() ? "" : "Z");
    }
    static bool FromText(Foundation::Moment& value, std::string_view text) {
        const auto offset = ReadZoneOffset(text);
        value._isVague = !offset;
        if (!TextForm<DateTime>::FromText(value._utc, text))
            return false;
        if (value._utc.IsSet())
            value._utc = value._utc - offset.value_or(TimeSpan());
        return true;
    }
};
