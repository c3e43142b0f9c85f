/*
 * Registers the mode's states and leads the two entry points of the base class to the bootstrap
 * and the cleanup state; the game loop is entered by the bootstrap state itself. AddExcavation
 * makes the mode known to the program.
 */
#include "features/excavation/mode/ExcavationStateMachine.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/excavation/mode/ExcavationBootstrapState.hpp"
#include "features/excavation/mode/ExcavationCleanupState.hpp"
#include "features/excavation/mode/ExcavationGameLoopState.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Excavation {

using engine::Task;

ExcavationStateMachine::ExcavationStateMachine(engine::Scope* container) : GameModeStateMachine(*container) {
    Add<ExcavationBootstrapState>();
    Add<ExcavationGameLoopState>();
    Add<ExcavationCleanupState>();
}

Task<> ExcavationStateMachine::EnterBootstrapState() { return EnterState<ExcavationBootstrapState>(); }
Task<> ExcavationStateMachine::EnterCleanupState() { return EnterState<ExcavationCleanupState>(); }

// Ties the panel's name to its presenter, and the global load state to the mode's scene. A new
// component type of the mode belongs in this list too.
void AddExcavation() {
    engine::ComponentTypes::Add<ExcavationGroundMonoComponent, ExcavationStatueMonoComponent,
                                TreasureItemMonoComponent, TreasureItemsMonoComponent>();
    Ui::PanelPresenterTypes::Add<ExcavationGamePanelPresenter>(Global::PanelName::ExcavationGamePanel);
    Boot::AddGameMode<ExcavationStateMachine, ExcavationGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadExcavationState, .SceneName = "ExcavationGameScene"});
}

}
