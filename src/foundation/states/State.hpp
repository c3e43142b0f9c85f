#pragma once

#include "engine/tasks/Together.hpp"

#include <memory>
#include <typeindex>

namespace Foundation {

class StateMachine;

// What a state is entered with.
class IPayloadStateData {
public:
    virtual ~IPayloadStateData() = default;
};
using PayloadData = std::shared_ptr<const IPayloadStateData>;

class IExitableState {
public:
    virtual ~IExitableState() = default;
    virtual engine::Task<> Exit(engine::CancellationToken token) = 0;
};

class IState : public virtual IExitableState {
public:
    // The token is cancelled when the state is left.
    virtual engine::Task<> Enter(engine::CancellationToken token) = 0;
};

class IPayloadState : public virtual IExitableState {
public:
    virtual engine::Task<> Enter(PayloadData data, engine::CancellationToken token) = 0;
};

class IUpdatableState {
public:
    virtual ~IUpdatableState() = default;
    virtual void Update() = 0;
};

class IPayloadStateDataSource {
public:
    virtual ~IPayloadStateDataSource() = default;
    virtual PayloadData GetPayloadData() = 0;
};

// One step of a flow. It does its work when it is entered and ends by asking its machine for the next state.
class State : public engine::Object, public IState {
public:
    engine::Task<> Enter(engine::CancellationToken) override { return {}; }
    engine::Task<> Exit(engine::CancellationToken) override { return {}; }
    // Under which class its machine knows it; its own, unless one class serves as several states.
    virtual std::type_index Key() const { return typeid(*this); }

protected:
    Foundation::StateMachine& StateMachine() const { return *_stateMachine; }
    // Goes on to the next step, unless this one was left meanwhile: an answer that comes when the player is
    // already elsewhere must not bring the flow back.
    template <class Next>
    engine::Task<> EnterNext(const engine::CancellationToken& token) const;
    // Seconds of game time; true when the token was cancelled before they had passed.
    static engine::Task<bool> Delay(float seconds, engine::CancellationToken token) {
        return engine::WasCancelled(engine::Seconds(seconds, std::move(token)));
    }

private:
    friend class Foundation::StateMachine;
    Foundation::StateMachine* _stateMachine = nullptr;
};

}
