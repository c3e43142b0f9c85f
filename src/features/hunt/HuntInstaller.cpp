#include "features/hunt/HuntInstaller.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/hunt/DuckHuntActorsInteractorService.hpp"
#include "features/hunt/DuckHuntGamePanelPresenter.hpp"
#include "features/hunt/DuckHuntPartySpawner.hpp"
#include "features/hunt/DuckHuntStateMachine.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Hunt {

namespace {

void InstallDuckHunt(engine::Scope& scope) {
    scope.Bind<DuckHuntRuntimeService, IDuckHuntRuntimeService>();
    scope.Bind<DuckHuntPayment>();
    scope.Bind<DuckHuntPartySpawner>();
    scope.Bind<DuckHuntActorsInteractorService>();
}

}

void InstallHunt(engine::Scope& scope) { scope.Bind<DuckHuntSpawnPointsScenario>(); }

void AddHunt() {
    engine::ComponentTypes::Add<DuckActor, DuckHuntHitsObserverMonoComponent, DuckHuntRewardMonoComponent>();
    Ui::PanelPresenterTypes::Add<DuckHuntGamePanelPresenter>(Global::PanelName::DuckHuntPartyGamePanel);
    Boot::AddGameMode<DuckHuntStateMachine, DuckHuntPartyGameSceneComponentsProvider>(
        Boot::GlobalState::LoadDuckHuntPartyState, InstallDuckHunt);
}

}
