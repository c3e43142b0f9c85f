#pragma once

#include "engine/tasks/Task.hpp"
#include "features/globalevents/GameContentEntityNotifyData.hpp"

namespace Features::GlobalEvents {

// Lets the button of an event carry a mark until its window has been seen.
class IGameContentEntityNotifyDataProvider {
public:
    virtual ~IGameContentEntityNotifyDataProvider() = default;
    virtual engine::Task<> ConfirmOpenWindow() = 0;
    virtual GameContentEntityNotifyData GetNotify() const = 0;
};

}
