#pragma once

#include "engine/tasks/Waiter.hpp"

#include <exception>
#include <new>
#include <optional>

namespace engine {

// What a task and all who wait for it share: whether it has ended, and how.
class TaskStateBase {
public:
    void AddHandle() { ++_handles; }
    void DropHandle() {
        if (--_handles == 0)
            delete this;
    }

    bool IsFinished() const { return _isFinished; }
    bool HasFailed() const { return _error != nullptr; }
    bool IsCancelled() const;

    void AddWaiter(Waiter& waiter) { _waiters.Add(waiter); }
    void SetError(std::exception_ptr error) { _error = std::move(error); }
    void RethrowError() {
        _isErrorSeen = true;
        if (_error)
            std::rethrow_exception(_error);
    }

    // Ends the task and resumes everyone who waits for it, inside this call.
    void Finish();
    // The same, but the last of them is handed back, to go on in the caller's place.
    std::coroutine_handle<> FinishAndHandOver();

    // The state stands in front of its task's frame, in one piece of memory that is larger than the type.
    static void operator delete(void* memory) { ::operator delete(memory); }

protected:
    TaskStateBase() = default;
    virtual ~TaskStateBase();

private:
    WaiterList _waiters;
    std::exception_ptr _error;
    int _handles = 1;
    bool _isFinished = false;
    bool _isErrorSeen = false;
};

template <class T>
class TaskState final : public TaskStateBase {
public:
    std::optional<T> Value;
};
template <>
class TaskState<void> final : public TaskStateBase {};

}
