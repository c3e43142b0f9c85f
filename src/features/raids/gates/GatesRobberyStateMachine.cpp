#include "features/raids/gates/GatesRobberyStateMachine.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/raids/gates/GatesRobberyBootstrapState.hpp"
#include "features/raids/gates/GatesRobberyCleanUpState.hpp"
#include "features/raids/gates/GatesRobberyCompleteState.hpp"
#include "features/raids/gates/GatesRobberyTutorialGameLoopState.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Raids {

using namespace engine;

GatesRobberyStateMachine::GatesRobberyStateMachine(Scope* container) : GameModeStateMachine(*container) {
    Add<GatesRobberyBootstrapState>();
    Add<GatesRobberyGameLoopState>();
    Add<GatesRobberyTutorialGameLoopState>();
    Add<GatesRobberyCompleteState>();
    Add<GatesRobberyCleanUpState>();
}

Task<> GatesRobberyStateMachine::EnterBootstrapState() { return EnterState<GatesRobberyBootstrapState>(); }
Task<> GatesRobberyStateMachine::EnterCleanupState() { return EnterState<GatesRobberyCleanUpState>(); }

void AddGatesRobbery() {
    ComponentTypes::Add<GateView>();
    Ui::PanelPresenterTypes::Add<GatesRobberyGamePanelPresenter>(Global::PanelName::GatesRobberyGamePanel);
    Boot::AddGameMode<GatesRobberyStateMachine, GatesRobberyGameSceneComponentsProvider>(
        Boot::GlobalState::LoadGatesRobberyState, [](Scope& scope) {
            scope.Bind<GatesRobberyDataService>();
            scope.Bind<Raid>();
        });
}

}
