#pragma once

#include "engine/base/Object.hpp"
#include "engine/tasks/TaskState.hpp"

#include <utility>

namespace engine {

template <class T>
class TaskPromise;

// Work that takes time. It starts at once and runs in its caller's stack up to its first real wait. Any
// number may wait for it: each gets its result or its error. A dropped task runs on; its error goes to the
// log, its cancellation is silent. A Task<void> made without a function has already ended.
template <class T = void>
class Task {
public:
    using promise_type = TaskPromise<T>;

    Task() = default;
    explicit Task(TaskState<T>* state) : _state(state) {
        if (_state)
            _state->AddHandle();
    }
    Task(const Task& other) : Task(other._state) {}
    Task(Task&& other) noexcept : _state(std::exchange(other._state, nullptr)) {}
    Task& operator=(Task other) noexcept {
        std::swap(_state, other._state);
        return *this;
    }
    ~Task() {
        if (_state)
            _state->DropHandle();
    }

    bool IsFinished() const { return !_state || _state->IsFinished(); }
    bool HasFailed() const { return _state && _state->HasFailed(); }
    bool IsCancelled() const { return _state && _state->IsCancelled(); }
    // The result of a task that has ended; its error is raised here.
    decltype(auto) Result() const {
        if (_state)
            _state->RethrowError();
        if constexpr (!std::is_void_v<T>)
            return static_cast<const T&>(*_state->Value);
    }

    class Awaiter final : public Waiter {
    public:
        Awaiter(Task task, CancellationToken token) : _awaited(std::move(task)), _token(std::move(token)) {}
        bool await_ready() {
            if (_awaited.IsFinished())
                return true;
            return _wasCancelled = _token.IsCancelled();
        }
        void await_suspend(std::coroutine_handle<> task) {
            _awaited._state->AddWaiter(*this);
            Suspend(task, _token);
        }
        T await_resume() {
            if (_wasCancelled)
                throw Cancelled();
            if constexpr (std::is_void_v<T>)
                _awaited.Result();
            else if constexpr (std::is_copy_constructible_v<T>)
                return _awaited.Result();
            else {
                _awaited.Result();
                return std::move(*_awaited._state->Value);
            }
        }

    private:
        Task _awaited;
        CancellationToken _token;
    };
    Awaiter operator co_await() const { return {*this, {}}; }

    // Ends the wait, not the work, when the token is cancelled.
    class Attached {
    public:
        Attached(Task task, CancellationToken token) : _task(std::move(task)), _token(std::move(token)) {}
        Awaiter operator co_await() const { return {_task, _token}; }

    private:
        Task _task;
        CancellationToken _token;
    };
    Attached Under(CancellationToken token) const { return {*this, std::move(token)}; }

private:
    TaskState<T>* _state = nullptr;
};

// Destroys the frame of a task that has ended and says who goes on in its place. Out of line, so that the
// compiler never puts a task's frame on its caller's stack.
std::coroutine_handle<> LeaveTask(std::coroutine_handle<> frame, TaskStateBase& state) noexcept;

// The part of a task that the compiler writes to. It stands in the frame with the task's own variables.
template <class T>
class TaskPromiseBase {
public:
    TaskPromiseBase() = default;
    // The object whose member function the task is, or the first one that a free task was handed.
    template <class... Args>
        requires(sizeof...(Args) > 0)
    explicit TaskPromiseBase(Args&... args) : _owner(FirstLifetime(args...)) {}

    Task<T> get_return_object() { return Task<T>(&State()); }
    std::suspend_never initial_suspend() noexcept { return {}; }
    auto final_suspend() noexcept {
        struct Leave {
            TaskStateBase& State;
            bool await_ready() noexcept { return false; }
            std::coroutine_handle<> await_suspend(std::coroutine_handle<> frame) noexcept {
                return LeaveTask(frame, State);
            }
            void await_resume() noexcept {}
        };
        return Leave{State()};
    }
    void unhandled_exception() { State().SetError(std::current_exception()); }

    static void* operator new(std::size_t frameSize) {
        void* memory = ::operator new(HeaderSize + frameSize);
        new (memory) TaskState<T>;
        return static_cast<std::byte*>(memory) + HeaderSize;
    }
    static void operator delete(void* frame) { StateBefore(frame).DropHandle(); }

    TaskState<T>& State();

protected:
    static constexpr std::size_t HeaderSize = (sizeof(TaskState<T>) + __STDCPP_DEFAULT_NEW_ALIGNMENT__ - 1) &
                                              ~(__STDCPP_DEFAULT_NEW_ALIGNMENT__ - 1);
    static TaskState<T>& StateBefore(void* frame) {
        asm("" : "+r"(frame)); // the compiler knows the frame only, not the memory in front of it
        return *std::launder(reinterpret_cast<TaskState<T>*>(static_cast<std::byte*>(frame) - HeaderSize));
    }

private:
    template <class First, class... Others>
    static Lifetime* FirstLifetime(const First& first, const Others&... others) {
        if (Lifetime* lifetime = LifetimeOf(first))
            return lifetime;
        if constexpr (sizeof...(Others) > 0)
            return FirstLifetime(others...);
        else
            return nullptr;
    }

    LifetimeUse _owner;
};

template <class T>
class TaskPromise final : public TaskPromiseBase<T> {
public:
    using TaskPromiseBase<T>::TaskPromiseBase;
    template <class U = T>
    void return_value(U&& value) {
        this->State().Value.emplace(std::forward<U>(value));
    }
};
template <>
class TaskPromise<void> final : public TaskPromiseBase<void> {
public:
    using TaskPromiseBase<void>::TaskPromiseBase;
    void return_void() {}
};

template <class T>
TaskState<T>& TaskPromiseBase<T>::State() {
    auto& promise = static_cast<TaskPromise<T>&>(*this);
    return StateBefore(std::coroutine_handle<TaskPromise<T>>::from_promise(promise).address());
}

}
