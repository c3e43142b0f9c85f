#pragma once

#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// A presenter that plays a flow of its own when its panel is shown as a scenario, instead of waiting for a
// close button.
class ICustomScenario {
public:
    virtual ~ICustomScenario() = default;
    virtual engine::Task<> Play(engine::CancellationToken token) = 0;
};

}
