#pragma once

#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <vector>

namespace engine {

// Any wait as a task that has already begun.
template <class Awaitable>
Task<void> AsTask(Awaitable wait) {
    co_await wait;
}
inline Task<void> AsTask(Task<void> task) { return task; }

// Ends when all have ended. The first failure ends it at once, the others run on.
Task<void> WhenAll(std::vector<Task<void>> tasks);
template <class... Waits>
Task<void> WhenAll(Waits... waits) {
    return WhenAll(std::vector<Task<void>>{AsTask(std::move(waits))...});
}

// Waits until the task has ended, well or not; its Result() tells which.
Task<void> Ended(Task<void> task);

// Waits without an error when the wait is cancelled: true says that it was. Only a game that closes ends the
// caller too.
template <class Awaitable>
Task<bool> WasCancelled(Awaitable wait) {
    try {
        co_await wait;
    } catch (const Cancelled&) {
        if (FrameLoop::IsClosing())
            throw;
        co_return true;
    }
    co_return false;
}

}
