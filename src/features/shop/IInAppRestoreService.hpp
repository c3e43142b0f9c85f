#pragma once

#include "engine/tasks/Cancellation.hpp"

namespace Features::Shop {

// Makes good what was paid for on another device.
class IInAppRestoreService {
public:
    virtual ~IInAppRestoreService() = default;
    virtual void Initialize(engine::CancellationToken token) = 0;
};

}
