#pragma once

#include "boot/IGameStateMachine.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Boot {

class GameStateMachine final : public Foundation::InjectedStateMachine, public IGameStateMachine {
public:
    explicit GameStateMachine(engine::Scope* container);

    using Foundation::StateMachine::EnterState;
    engine::Task<> EnterState(GlobalState state) override;
    std::optional<GlobalState> CurrentState() const override;

private:
    template <class State>
    void Add(GlobalState name) {
        InjectedStateMachine::Add<State>();
        _names.emplace_back(name, Foundation::StateType::Of<State>());
    }
    void AddGameModes();

    std::vector<std::pair<GlobalState, Foundation::StateType>> _names;
};

}
