#include "features/player/PlayerInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/player/PlayerIconView.hpp"
#include "features/player/PlayerNickNameChanger.hpp"
#include "features/player/PlayerNickView.hpp"
#include "features/player/PlayerProfileChangerPresenter.hpp"
#include "features/player/PlayerProfileRewardProgressViewMonoComponent.hpp"
#include "features/player/PlayerService.hpp"
#include "features/player/PlayerStatisticManipulateDataService.hpp"
#include "features/player/PlayerStatisticPanelPresenter.hpp"
#include "features/player/PlayerStatisticRuntimeDataService.hpp"
#include "features/player/PlayerStatisticService.hpp"
#include "features/player/PlayerStatisticStatViewMonoComponent.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Player {

using Boot::StartMoment;
using Global::PanelName;

void InstallPlayer(engine::Scope& scope) {
    scope.Bind<PlayerChangeHandler>();
    scope.Bind<PlayerProfileNakamaSaveLoadService, IPlayerProfileNakamaSaveLoadService>();
    scope.Bind<PlayerService, IPlayerService>();
    scope.Bind<PlayerStatisticNakamaSaveLoadService, IPlayerStatisticNakamaSaveLoadService>();
    scope.Bind<PlayerStatisticRuntimeDataService, IPlayerStatisticRuntimeDataService>();
    scope.Bind<PlayerStatisticManipulateDataService, IPlayerStatisticManipulateDataService>();
    scope.Bind<PlayerStatisticPlaytimeRunner>();
    scope.Bind<PlayerStatisticService, IPlayerStatisticService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<SaveSystem::PlayerSaveLoadService, PlayerService>();
    start.AddSave<PlayerProfileNakamaSaveLoadService, PlayerService>();
    start.AddSave<PlayerStatisticNakamaSaveLoadService, PlayerStatisticService>();
    start.At(StartMoment::PlayerPictures, &IPlayerService::Warmup);
    start.At(StartMoment::Player, &IPlayerStatisticService::InitializePlayer);
    start.Beside(StartMoment::Player, &IPlayerService::Initialize);
}

void AddPlayerPanels() {
    engine::ComponentTypes::Add<PlayerIconView, PlayerNickNameChanger, PlayerNickView,
                                PlayerProfileRewardProgressViewMonoComponent, PlayerProfileSelectIconView,
                                PlayerStatisticStatViewMonoComponent>();
    Ui::PanelPresenterTypes::Add<PlayerProfileChangerPresenter>(PanelName::PlayerProfileChangerPanel);
    Ui::PanelPresenterTypes::Add<PlayerStatisticPanelPresenter>(PanelName::PlayerStatisticPanel);
}

}
