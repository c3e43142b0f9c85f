#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Features::Player {

// Asks for a rating, at most once.
class IRateUsService {
public:
    virtual ~IRateUsService() = default;
    virtual bool NeedToShowRateUs() const = 0;
    virtual void ConfirmShowRateUs(int stars) = 0;
    virtual engine::Task<> AddScenarioToBlackJack(engine::CancellationToken token) = 0;
};

}
