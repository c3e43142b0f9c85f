#pragma once

#include "engine/tasks/Task.hpp"

namespace engine {

// A task that is ended by hand. The first signal wins, and those who wait go on inside the completing call.
// Copies are the same source; when the last of them goes without a signal, the wait ends as cancelled.
template <class T = void>
class CompletionSource {
public:
    CompletionSource() : _shared(std::make_shared<Shared>()) {}

    Task<T> Wait() const { return Task<T>(_shared->State); }
    // Ends the wait early, not the source, when the token is cancelled.
    auto Wait(CancellationToken token) const { return Wait().Under(std::move(token)); }
    bool IsCompleted() const { return _shared->State->IsFinished(); }

    template <class... Value>
    bool Complete(Value&&... value) const {
        if (IsCompleted())
            return false;
        if constexpr (!std::is_void_v<T>)
            _shared->State->Value.emplace(std::forward<Value>(value)...);
        _shared->Finish();
        return true;
    }
    bool Fail(std::exception_ptr error) const {
        if (IsCompleted())
            return false;
        _shared->State->SetError(std::move(error));
        _shared->Finish();
        return true;
    }
    bool Cancel() const { return Fail(std::make_exception_ptr(Cancelled())); }

private:
    struct Shared {
        Shared() = default;
        Shared(const Shared&) = delete;
        Shared& operator=(const Shared&) = delete;
        ~Shared() {
            if (!State->IsFinished()) {
                State->SetError(std::make_exception_ptr(Cancelled()));
                State->Finish();
            }
            State->DropHandle();
        }
        void Finish() {
            const Task<T> kept(State); // a waiter may drop the last source
            State->Finish();
        }
        TaskState<T>* const State = new TaskState<T>;
    };
    std::shared_ptr<Shared> _shared;
};

}
