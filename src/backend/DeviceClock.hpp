#pragma once

#include "engine/base/Object.hpp"
#include "engine/time/DateTime.hpp"

namespace BackEnd {

// The date that the player's machine shows, in its time zone.
class IDeviceClock {
public:
    virtual ~IDeviceClock() = default;
    virtual engine::DateTime Now() const = 0;
    // How far it is ahead of UTC.
    virtual engine::TimeSpan Offset() const = 0;
};

class DeviceClock final : public engine::Object, public IDeviceClock {
public:
    engine::DateTime Now() const override;
    engine::TimeSpan Offset() const override;
    // The same for another date of this machine.
    static engine::TimeSpan OffsetAt(engine::DateTime date);
};

}
