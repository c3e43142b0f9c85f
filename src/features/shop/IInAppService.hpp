#pragma once

#include "engine/tasks/Task.hpp"

#include <string>

namespace Features::Shop {

// Asks the platform's store for real money.
class IInAppService {
public:
    virtual ~IInAppService() = default;
    virtual void Initialize() = 0;
    // False for everything but a completed purchase.
    virtual engine::Task<bool> BuyProduct(std::string id) = 0;
};

}
