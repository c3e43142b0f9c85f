#pragma once

#include "engine/tasks/Task.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Rewards {

// Lets a reward fade and shrink to a fifth.
struct Vanishing {
    static engine::Task<> Play(engine::CanvasGroup& group, double seconds, engine::CancellationToken token);
    static void Undo(engine::CanvasGroup& group);
};

}
