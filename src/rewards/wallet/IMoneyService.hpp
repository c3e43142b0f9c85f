#pragma once

#include "engine/base/Event.hpp"

namespace Rewards {

class IMoneyService {
public:
    virtual ~IMoneyService() = default;
    // Lets the counter on the screen end its count-up and show the balance at once.
    virtual void ForceUpdateView() = 0;
    // For that counter.
    virtual engine::Event<>& OnViewUpdateForced() = 0;
};

}
