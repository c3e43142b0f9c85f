#pragma once

#include "engine/tasks/Task.hpp"

namespace Ui {

// The game mode that may not want to be interrupted by a window.
class IPanelTapGuard {
public:
    virtual ~IPanelTapGuard() = default;
    // Asked for each tap that would open a window or lead away; a refused one may have another effect. The
    // answer may take a moment, in which a later tap takes this one's place.
    virtual engine::Task<bool> LetsPanelsOpen() = 0;
    // Whether such a tap still waits. A window that can come later leaves it the way.
    virtual bool IsAsked() const = 0;
};

}
