/*
 * Ends a task: its state is marked finished and its waiters go on in the order in which they came.
 * An error that nobody asked for goes to the log and to LostErrors() when the last handle drops.
 */
#include "engine/tasks/TaskState.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/tasks/LostErrors.hpp"

namespace engine {

Event<const std::exception_ptr&>& LostErrors() {
    static Event<const std::exception_ptr&> errors;
    return errors;
}

TaskStateBase::~TaskStateBase() {
    if (!_error || _isErrorSeen || IsCancellation(_error))
        return;
    DebugLog::Error("A task that nobody waited for failed: " + ErrorText(_error));
    LostErrors().Raise(_error);
}

bool TaskStateBase::IsCancelled() const { return _error && IsCancellation(_error); }

void TaskStateBase::Finish() {
    if (const auto last = FinishAndHandOver())
        last.resume();
}

std::coroutine_handle<> TaskStateBase::FinishAndHandOver() {
    _isFinished = true;
    if (_waiters.IsEmpty())
        return {};
    // A waiter that is resumed may end the wait of the next one.
    WaiterList waiters;
    waiters.TakeAll(_waiters);
    Waiter* waiter = waiters.TakeFirst();
    // With A, B and C waiting, A and B are resumed here and C is handed back. If A's run ends the
    // waits of B and C, TakeFirst finds nobody.
    while (!waiters.IsEmpty()) {
        waiter->Resume();
        waiter = waiters.TakeFirst();
        if (!waiter)
            return {};
    }
    return waiter->TakeTask();
}

std::coroutine_handle<> LeaveTask(std::coroutine_handle<> frame, TaskStateBase& state) noexcept {
    // Destroying the frame drops the frame's own handle, which may be the last one.
    state.AddHandle();
    frame.destroy(); // its arguments and its share of its object go before anybody goes on
    const auto next = state.FinishAndHandOver();
    state.DropHandle();
    return next ? next : std::noop_coroutine();
}

}
