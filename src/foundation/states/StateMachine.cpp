/*
 * Moves a flow between registered states, one exit at a time. Requests reach Change, either from
 * EnterState or from UpdateTransitions, which polls the permissions. _activeStateCts covers the
 * entry of the active state, _machineCts covers the exits, and _exit lets later changes wait for
 * one still running.
 */
#include "foundation/states/StateMachine.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Foundation {

using namespace engine;

// The check comes first, so a rejected duplicate never gets linked to this machine.
std::type_index StateMachine::TakeOver(State& state) {
    if (_states.Contains(state.Key()))
        throw std::invalid_argument("The state " + FullTypeNameOf(state) + " was added already");
    state._stateMachine = this;
    return state.Key();
}

Subscription StateMachine::AddState(Share<State> state) {
    const std::type_index type = TakeOver(*state);
    return _states.Add(type, std::move(state));
}

void StateMachine::KeepState(Share<State> state) {
    const std::type_index type = TakeOver(*state);
    _states.Keep(type, std::move(state));
}

std::optional<std::type_index> StateMachine::ActiveState() const {
    return _activeState ? std::optional(_activeState->Key()) : std::nullopt;
}

Task<> StateMachine::EnterState(StateType type) { return Change(std::move(type), std::nullopt); }

Task<> StateMachine::EnterState(StateType type, PayloadData data) {
    return Change(std::move(type), std::move(data));
}

void StateMachine::ThrowIfGone() const {
    if (OwnLifetime() && OwnLifetime()->IsGone())
        throw Cancelled();
}

Task<> StateMachine::Change(StateType type, std::optional<PayloadData> data) {
    if (!data)
        _activeStateCts.Cancel(); // at once: a state that asks for the next one finds its own token cancelled
    co_await FreshStack();        // states that never wait ask for each other without end
    // A loop, since another waiting change may resume first and store a new exit in _exit.
    while (!_exit.IsFinished())
        co_await Ended(_exit); // its error belongs to the change that began it
    ThrowIfGone();
    if (_activeState) {
        // An earlier change may have entered a state, with a new token source, while this one
        // waited. The cancel at the top didn't reach that source.
        if (!data)
            _activeStateCts.Cancel();
        _exit = _activeState->Exit(_machineCts.Token());
        co_await _exit;
        ThrowIfGone();
    }
    const Share<State>* entered = _states.Find(type.Type);
    if (!entered) {
        Log::Gameplay::Error("State with type ({} is missing in the state machine)", type.Name());
        co_return;
    }
    _activeStateCts = {};
    _activeState = *entered;
    // Holds the state until its entry has ended, even if a later change replaces _activeState
    // meanwhile.
    const Share<State> state = _activeState;
    const auto token = _activeStateCts.Token();
    if (!data) {
        co_await state->Enter(token);
        co_return;
    }
    auto* payloadState = dynamic_cast<IPayloadState*>(state.Get());
    if (!payloadState)
        throw std::invalid_argument(type.Name() + " can't be entered with data");
    co_await payloadState->Enter(std::move(*data), token);
}

// Runs outside Change: the state stays active and _activeStateCts is untouched.
Task<> StateMachine::ReloadState() {
    const Share<State> state = _activeState;
    if (!state)
        co_return;
    co_await state->Exit({});
    co_await state->Enter({});
}

void StateMachine::UpdateMachine() {
    UpdateTransitions();
    if (auto* updatable = dynamic_cast<IUpdatableState*>(_activeState.Get()))
        updatable->Update();
}

void StateMachine::UpdateTransitions() {
    if (!_activeState)
        return;
    // The first match in the order of adding wins; permissions of transitions from other states
    // aren't asked.
    const auto permitted = std::ranges::find_if(_transitions, [&](const Transition& transition) {
        return transition.FromState.Type == ActiveState() && transition.GetPermission();
    });
    if (permitted == _transitions.end())
        return;
    const Share<State>* target = _states.Find(permitted->ToState.Type);
    // A target that isn't registered is dropped here, before the active state would be left for
    // it.
    if (!target)
        return;
    auto* source = dynamic_cast<IPayloadStateDataSource*>(_activeState.Get());
    // Data travels only if the active state offers it and the target accepts it. This also decides
    // whether the old entry's token is cancelled.
    if (source && dynamic_cast<IPayloadState*>(target->Get()))
        EnterState(permitted->ToState, source->GetPayloadData());
    else
        EnterState(permitted->ToState);
}

// The tokens are cancelled before the exit starts, so Exit gets a default token instead of the
// machine's cancelled one.
void StateMachine::StopMachine() {
    Dispose();
    if (_activeState)
        _activeState->Exit({});
}

void StateMachine::Dispose() {
    _activeStateCts.Cancel();
    _machineCts.Cancel();
}

}
