#pragma once

#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/Task.hpp"

namespace Foundation {

// False when the task takes longer; it runs on.
inline engine::Task<bool> EndsWithin(double seconds, engine::Task<> task) {
    const engine::FrameLoop& loop = engine::FrameLoop::Current();
    const double latest = loop.Time() + seconds;
    if (!task.IsFinished())
        co_await engine::Until([&] { return task.IsFinished() || loop.Time() > latest; });
    co_return task.IsFinished();
}

}
