#pragma once

#include "engine/base/Object.hpp"

#include <string>

namespace BackEnd {

class IDeviceIdService {
public:
    virtual ~IDeviceIdService() = default;
    virtual std::string GetId() = 0;
};

// Knows the player's account by this device. The identifier is the only thing of worth that stays here: once
// made, it never changes, and it never stands in a log.
class DeviceIdService final : public engine::Object, public IDeviceIdService {
public:
    std::string GetId() override;
};

}
