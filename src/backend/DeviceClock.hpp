#pragma once

#include "engine/base/Object.hpp"
#include "engine/time/DateTime.hpp"

namespace BackEnd {

// The date that the player's machine shows, in its time zone.
class IDeviceClock {
public:
    virtual ~IDeviceClock() = default;
    virtual engine::DateTime Now() const = 0;
};

class DeviceClock final : public engine::Object, public IDeviceClock {
public:
    engine::DateTime Now() const override;
};

}
