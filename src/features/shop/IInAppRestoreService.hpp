#pragma once

#include "engine/tasks/Cancellation.hpp"

namespace Features::Shop {

class IInAppRestoreService {
public:
    virtual ~IInAppRestoreService() = default;
    virtual void Initialize(engine::CancellationToken token) = 0;
};

}
