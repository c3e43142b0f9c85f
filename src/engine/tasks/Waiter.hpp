#pragma once

#include "engine/tasks/Cancellation.hpp"

#include <coroutine>
#include <utility>

namespace engine {

// A suspended task at the place where it waits. It lives in the task's own frame and hangs in the list of
// whatever it waits for; a cancellation takes it out and hands it to the frame loop, which resumes it at the
// next update.
class Waiter : public CancelHook {
public:
    void Suspend(std::coroutine_handle<> task, const CancellationToken& token) {
        _task = task;
        token.Hook(*this);
    }
    void Resume() {
        Unhook();
        _task.resume();
    }
    // For a task that gives its own stack to the next one.
    std::coroutine_handle<> TakeTask() {
        Unhook();
        return _task;
    }
    void ResumeCancelled() {
        _wasCancelled = true;
        Resume();
    }

protected:
    void OnCancelled() override;
    // Takes the waiter out of the list in which it hangs.
    virtual void Leave() { Unlink(); }

    bool _wasCancelled = false;

private:
    friend class WaiterList;
    void Unlink() {
        if (!_previousWaiter)
            return;
        _previousWaiter->_nextWaiter = _nextWaiter;
        _nextWaiter->_previousWaiter = _previousWaiter;
        _previousWaiter = _nextWaiter = nullptr;
    }

    std::coroutine_handle<> _task;
    Waiter* _previousWaiter = nullptr;
    Waiter* _nextWaiter = nullptr;
};

// Waiters in the order in which they came.
class WaiterList {
public:
    WaiterList() { _anchor._previousWaiter = _anchor._nextWaiter = &_anchor; }
    WaiterList(const WaiterList&) = delete;
    WaiterList& operator=(const WaiterList&) = delete;

    bool IsEmpty() const { return _anchor._nextWaiter == &_anchor; }
    Waiter* First() { return IsEmpty() ? nullptr : _anchor._nextWaiter; }
    Waiter* After(Waiter& waiter) { return waiter._nextWaiter == &_anchor ? nullptr : waiter._nextWaiter; }

    void Add(Waiter& waiter) {
        waiter._previousWaiter = _anchor._previousWaiter;
        waiter._nextWaiter = &_anchor;
        _anchor._previousWaiter->_nextWaiter = &waiter;
        _anchor._previousWaiter = &waiter;
    }
    Waiter* TakeFirst() {
        Waiter* first = First();
        if (first)
            first->Unlink();
        return first;
    }
    // Moves all waiters of the other list to the end of this one.
    void TakeAll(WaiterList& other) {
        if (other.IsEmpty())
            return;
        Waiter* first = other._anchor._nextWaiter;
        Waiter* last = other._anchor._previousWaiter;
        other._anchor._previousWaiter = other._anchor._nextWaiter = &other._anchor;
        first->_previousWaiter = _anchor._previousWaiter;
        last->_nextWaiter = &_anchor;
        _anchor._previousWaiter->_nextWaiter = first;
        _anchor._previousWaiter = last;
    }

private:
    struct Anchor final : Waiter {
        void OnCancelled() override {}
    };
    Anchor _anchor;
};

}
