#pragma once

#include <exception>
#include <functional>
#include <memory>
#include <stdexcept>
#include <vector>

namespace engine {

// Ends a task whose work is no longer wanted. Nobody reports it as an error.
class Cancelled : public std::runtime_error {
public:
    Cancelled() : std::runtime_error("cancelled") {}
};
// Also true of what is met while the whole game closes: the objects go before the last tasks and components.
bool IsCancellation(const std::exception_ptr& error);

// A place in the list of those who want to hear of a cancellation. It lives inside the waiting task, so that
// thousands of waits cost no memory of their own.
class CancelHook {
public:
    CancelHook() = default;
    CancelHook(const CancelHook&) = delete;
    CancelHook& operator=(const CancelHook&) = delete;
    virtual ~CancelHook() { Unhook(); }

    void Unhook() {
        if (!_previous)
            return;
        _previous->_next = _next;
        _next->_previous = _previous;
        _previous = _next = nullptr;
    }

protected:
    virtual void OnCancelled() = 0;

private:
    friend class CancellationState;
    CancelHook* _previous = nullptr;
    CancelHook* _next = nullptr;
};

// What a source and its tokens share.
class CancellationState : public std::enable_shared_from_this<CancellationState> {
public:
    CancellationState();
    CancellationState(const CancellationState&) = delete;
    CancellationState& operator=(const CancellationState&) = delete;
    ~CancellationState();

    bool IsCancelled() const { return _isCancelled; }
    void Cancel();
    void Add(CancelHook& hook);
    // This state is cancelled together with the parent.
    void Follow(const std::shared_ptr<CancellationState>& parent);

private:
    struct Anchor final : CancelHook {
        void OnCancelled() override {}
    };
    struct ParentHook;

    Anchor _hooks; // a ring: the anchor's next is the first hook
    std::vector<std::unique_ptr<ParentHook>> _parents;
    bool _isCancelled = false;
};

// Calls a function when the token is cancelled, unless it goes before.
class [[nodiscard]] CancellationCallback {
public:
    CancellationCallback() = default;
    CancellationCallback(const class CancellationToken& token, std::function<void()> callback);

private:
    struct Hook final : CancelHook {
        void OnCancelled() override;
        std::function<void()> Callback;
    };
    std::unique_ptr<Hook> _hook;
};

// Says whether the work is still wanted. A token made without a source is good for the whole game.
class CancellationToken {
public:
    CancellationToken() = default;

    // Also while the whole game closes.
    bool IsCancelled() const;
    void ThrowIfCancelled() const {
        if (IsCancelled())
            throw Cancelled();
    }
    // The callback runs inside the call that cancels; at once when the token is cancelled already.
    CancellationCallback OnCancelled(std::function<void()> callback) const {
        return {*this, std::move(callback)};
    }

    void Hook(CancelHook& hook) const {
        if (_state)
            _state->Add(hook);
    }
    bool operator==(const CancellationToken&) const = default;

private:
    friend class CancellationSource;
    explicit CancellationToken(std::shared_ptr<CancellationState> state) : _state(std::move(state)) {}

    std::shared_ptr<CancellationState> _state;
};

// Copies of a source are the same source, so its creator can hand it on to whoever may cancel it.
class CancellationSource {
public:
    CancellationSource() : _state(std::make_shared<CancellationState>()) {}
    // Cancelled by itself, and when any of the given tokens is.
    static CancellationSource Linked(std::initializer_list<CancellationToken> tokens);

    CancellationToken Token() const { return CancellationToken(_state); }
    bool IsCancelled() const { return _state->IsCancelled(); }
    // Waits under the token resume at the next update of the frame loop, never inside this call.
    void Cancel() const {
        const auto state = _state; // a callback may drop the last source
        state->Cancel();
    }

private:
    std::shared_ptr<CancellationState> _state;
};

}
