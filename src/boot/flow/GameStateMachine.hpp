#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"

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
    template <GlobalState... States>
    void AddGameModes();

    std::vector<std::pair<GlobalState, Foundation::StateType>> _names;
};

// Keeps windows away while cards fly. A tap that was refused ends the auto-roll.
class BlackJackTapGuard final : public engine::Object, public Ui::IPanelTapGuard {
public:
    bool LetsPanelsOpen() override;

private:
    engine::Inject<IGameStateMachine> _gameStateMachine;
    engine::Inject<IGameModesService> _gameModesService;
};

}
