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
    const auto nothingElse = [](engine::Scope&) {};
    Boot::AddGameMode<MoveMetaStateMachine, MapSceneComponentsProvider>(GlobalState::LoadMoveMetaState,
                                                                        nothingElse);
    Boot::AddGameMode<ObserveMetaStateMachine, MapSceneComponentsProvider>(GlobalState::LoadObserveMetaState,
                                                                           nothingElse);
}

}
