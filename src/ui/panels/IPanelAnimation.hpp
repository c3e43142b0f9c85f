#pragma once

#include "engine/tasks/Task.hpp"

namespace Ui {

// A way to bring a panel on the screen and away again. Each panel's template chooses one and tunes it.
class IPanelAnimation {
public:
    virtual ~IPanelAnimation() = default;
    virtual void Initialize() = 0;
    // Ends as cancelled when another animation takes over.
    virtual engine::Task<> Show() = 0;
    virtual void ForceShow() = 0;
    virtual engine::Task<> Hide() = 0;
    virtual void ForceHide() = 0;
    virtual void Cleanup() = 0;
};

}
