#pragma once

#include "engine/tasks/Task.hpp"

namespace Ui {

// A presenter with a flow of its own in place of the wait for a close button.
class ICustomScenario {
public:
    virtual ~ICustomScenario() = default;
    virtual engine::Task<> Play(engine::CancellationToken token) = 0;
};

}
