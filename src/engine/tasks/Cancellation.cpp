/*
 * Cancelling a state walks a ring of hooks, unhooks each and calls it, and a hook may resume a
 * task, run a callback or cancel a linked child state. Tokens and sources share the state by
 * shared_ptr, while the hooks belong to whoever waits and take themselves out when destroyed.
 * Nothing here locks, so a state and its hooks belong to one thread.
 */
#include "engine/tasks/Cancellation.hpp"

#include "engine/base/Ref.hpp"
#include "engine/tasks/FrameLoop.hpp"

#include <utility>

namespace engine {

bool IsCancellation(const std::exception_ptr& error) {
    try {
        std::rethrow_exception(error);
    } catch (const Cancelled&) {
        return true;
    } catch (const GoneError&) {
        // An object that is gone counts as a cancellation only during closing; at other times it
        // stays a real error.
        return FrameLoop::IsClosing();
    } catch (...) {
        return false;
    }
}

// The child owns this hook and the hook owns the parent, so a linked state keeps its parents
// alive, but a parent doesn't keep its children.
struct CancellationState::ParentHook final : CancelHook {
    ParentHook(CancellationState& child, std::shared_ptr<CancellationState> parent)
        : Child(child),
          Parent(std::move(parent)) {
        Parent->Add(*this);
    }
    ~ParentHook() override { Unhook(); }
    void OnCancelled() override {
        const auto kept = Child.shared_from_this(); // a callback may drop the child's last source
        Child.Cancel();
    }

    CancellationState& Child;
    std::shared_ptr<CancellationState> Parent;
};

CancellationState::CancellationState() { _hooks._previous = _hooks._next = &_hooks; }

CancellationState::~CancellationState() {
    // Hooks may outlive the state. Unhooking clears their pointers, so their own destructors find
    // nothing to do.
    while (_hooks._next != &_hooks)
        _hooks._next->Unhook();
    _hooks._previous = _hooks._next = nullptr;
}

void CancellationState::Cancel() {
    // Set before the hooks run, so a callback already sees the state as cancelled and a nested
    // Cancel returns at once.
    if (std::exchange(_isCancelled, true))
        return;
    // The first hook is read anew on each turn, because a callback may remove or destroy others.
    while (_hooks._next != &_hooks) {
        CancelHook& first = *_hooks._next;
        first.Unhook();
        first.OnCancelled();
    }
}

void CancellationState::Add(CancelHook& hook) {
    hook._previous = _hooks._previous;
    hook._next = &_hooks;
    _hooks._previous->_next = &hook;
    _hooks._previous = &hook;
}

void CancellationState::Follow(const std::shared_ptr<CancellationState>& parent) {
    // A cancelled parent has already emptied its ring and would never call a hook added now.
    if (parent->IsCancelled())
        Cancel();
    else
        _parents.push_back(std::make_unique<ParentHook>(*this, parent));
}

bool CancellationToken::IsCancelled() const {
    return (_state && _state->IsCancelled()) || FrameLoop::IsClosing();
}

void CancellationCallback::Hook::OnCancelled() {
    // Moved to the stack, the function outlives the hook if the call destroys it.
    const auto callback = std::move(Callback); // it may drop this hook
    callback();
}

CancellationCallback::CancellationCallback(const CancellationToken& token, std::function<void()> callback) {
    if (token.IsCancelled()) {
        callback();
        return;
    }
    _hook = std::make_unique<Hook>();
    _hook->Callback = std::move(callback);
    token.Hook(*_hook);
}

CancellationSource CancellationSource::Linked(std::initializer_list<CancellationToken> tokens) {
    CancellationSource source;
    for (const CancellationToken& token : tokens)
        if (token._state)
            source._state->Follow(token._state);
    return source;
}

}
