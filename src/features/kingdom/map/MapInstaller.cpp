#include "features/kingdom/map/MapInstaller.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/kingdom/map/MapSceneComponentsProvider.hpp"
#include "features/kingdom/map/MoveMetaStateMachine.hpp"
#include "features/kingdom/map/ObserveMetaGamePanel.hpp"
#include "features/kingdom/map/ObserveMetaStateMachine.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"
#include "ui/panels/SilentPresenter.hpp"

namespace Features::Kingdom {

void AddMap() {
    using Boot::GlobalState;
    engine::ComponentTypes::Add<BuildingPathMonoComponent, BuildingViewMonoComponent, GameMapMonoComponent>();
    Ui::PanelPresenterTypes::Add<Ui::SilentPresenter<ObserveMetaGamePanel>>(
        Global::PanelName::ObserveMetaGamePanel);
    Boot::AddGameMode<MoveMetaStateMachine, MapSceneComponentsProvider>(
        {.LoadState = GlobalState::LoadMoveMetaState,
         .SceneName = "MoveMetaGameScene",
         .Camera = Boot::GameMode::View::Map,
         .HidesCover = false,
         .TweensAtExit = engine::Killing::Stop,
         .ResetsCameraAtExit = true});
    Boot::AddGameMode<ObserveMetaStateMachine, MapSceneComponentsProvider>(
        {.LoadState = GlobalState::LoadObserveMetaState,
         .SceneName = "ObserveMetaGameScene",
         .Camera = Boot::GameMode::View::Map,
         .ResetsCameraAtExit = true});
}

}
