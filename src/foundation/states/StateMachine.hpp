#pragma once

#include "engine/base/Registry.hpp"
#include "engine/scopes/Scope.hpp"
#include "foundation/states/State.hpp"

#include <optional>
#include <vector>

namespace Foundation {

// Names a class of states, also where the class itself isn't known.
struct StateType {
    std::type_index Type;

    template <class T>
    static StateType Of() {
        return {typeid(T)};
    }
    std::string Name() const { return engine::FullTypeNameOf(Type); }
    bool operator==(const StateType& other) const = default;
};

// A change that is asked for again and again by UpdateMachine: to the target as soon as the permission holds.
struct Transition {
    StateType FromState;
    StateType ToState;
    std::function<bool()> GetPermission;
};

// Runs a flow as one state after the other. A change begins inside the call that asks for it: the old state
// is left, then the new one is entered, as far as neither has to wait. Changes that are asked for while a
// state is still being left follow one after the other.
class StateMachine : public engine::Object, public engine::IDisposable {
public:
    // A state that somebody else brings, such as an event; it is there until he drops the returned value. A
    // class of states can be added once.
    [[nodiscard]] engine::Subscription AddState(engine::Share<State> state);
    template <class T>
    void RemoveState() {
        _states.Remove(typeid(T));
    }
    template <class T>
    bool HasState() const {
        return _states.Contains(typeid(T));
    }
    // None when there is none.
    template <class T>
    T* TryGetState() const {
        const engine::Share<State>* state = _states.Find(typeid(T));
        return state ? dynamic_cast<T*>(state->Get()) : nullptr;
    }

    // The state that also is this, for one that others add; none when there is none.
    template <class Interface>
    std::optional<StateType> FindStateType() const {
        for (const auto& [type, state] : _states.All())
            if (dynamic_cast<const Interface*>(state.Get()))
                return StateType{type};
        return std::nullopt;
    }

    void AddTransition(Transition transition) { _transitions.push_back(std::move(transition)); }
    template <class From, class To>
    void AddTransition(std::function<bool()> permission) {
        AddTransition({StateType::Of<From>(), StateType::Of<To>(), std::move(permission)});
    }

    // The task ends when the new state's entry has ended.
    template <class T>
    engine::Task<> EnterState() {
        return EnterState(StateType::Of<T>());
    }
    engine::Task<> EnterState(StateType type);
    // Leaves the old entry's token uncancelled, so work that it started goes on.
    template <class T>
    engine::Task<> EnterState(PayloadData data) {
        return EnterState(StateType::Of<T>(), std::move(data));
    }
    engine::Task<> EnterState(StateType type, PayloadData data);
    engine::Task<> ReloadState();

    // One poll: takes a permitted transition, then updates the active state.
    void UpdateMachine();

    void StopMachine();
    void Dispose() override;
    // Gives the machine a live token again after it was stopped.
    virtual void SetupNewToken() { _machineCts = {}; }
    engine::CancellationToken CancellationToken() const { return _machineCts.Token(); }

    bool Initialized() const { return _isInitialized; }
    void ConfirmInitialization() { _isInitialized = true; }
    void ResetInitialization() { _isInitialized = false; }

    // None before the first state was entered.
    std::optional<std::type_index> ActiveState() const;
    template <class T>
    bool IsActive() const {
        return ActiveState() == std::type_index(typeid(T));
    }

protected:
    void KeepState(engine::Share<State> state);

private:
    std::type_index TakeOver(State& state);
    engine::Task<> Change(StateType type, std::optional<PayloadData> data);
    // A flow ends with the scope in which its machine lives, also when a state doesn't look at its token.
    void ThrowIfGone() const;
    void UpdateTransitions();

    engine::Registry<std::type_index, engine::Share<State>> _states;
    std::vector<Transition> _transitions;
    engine::Share<State> _activeState;
    engine::CancellationSource _activeStateCts;
    engine::CancellationSource _machineCts;
    engine::Task<> _exit; // of the state that is being left
    bool _isInitialized = false;
};

// A machine whose states get their services from the scope in which the machine lives.
class InjectedStateMachine : public StateMachine {
public:
    explicit InjectedStateMachine(engine::Scope& container) : _container(container) {}

    // One of the machine's own.
    template <class T>
    void Add() {
        KeepState(Create<T>());
    }
    template <class T>
    engine::Share<T> Create() {
        return _container.Create<T>();
    }
    // None when nobody binds it, or when the scope has closed.
    template <class T>
    T* Resolve() const {
        return ResolveWithId<T>("");
    }
    template <class T>
    T* ResolveWithId(std::string_view id) const {
        return _container.IsClosed() ? nullptr : _container.Find<T>(id);
    }
    engine::Scope& Container() const { return _container; }

private:
    engine::Scope& _container;
};

template <class Next>
engine::Task<> State::EnterNext(const engine::CancellationToken& token) const {
    return token.IsCancelled() ? engine::Task<>() : _stateMachine->EnterState<Next>();
}

}
