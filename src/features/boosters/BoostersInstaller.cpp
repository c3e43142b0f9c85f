#include "features/boosters/BoostersInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/boosters/BoosterIconsService.hpp"
#include "features/boosters/BoosterPanels.hpp"
#include "features/boosters/BuildersRushPanel.hpp"
#include "features/boosters/BuildersRushPanelPresenter.hpp"
#include "features/boosters/BuildersRushTargetViewMonoComponent.hpp"
#include "features/boosters/GlobalBoosterService.hpp"
#include "features/boosters/GlobalBoosterStorage.hpp"
#include "features/boosters/GoldenMadnessGameModeMultiplierView.hpp"
#include "features/boosters/GoldenMadnessPanel.hpp"
#include "features/boosters/GoldenMadnessPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Boosters {

using Global::PanelName;
using Ui::PanelPresenterTypes;

void InstallBoosters(engine::Scope& scope) {
    BoosterDataLoader::AddTables();
    scope.Bind<BoosterDataLoader>();
    scope.Bind<BoosterSaveLoadService, IBoosterSaveLoadService>();
    scope.Bind<GlobalBoosterStorage, IGlobalBoosterStorage>();
    scope.Bind<GlobalBoosterService, IGlobalBoosterService>();
    scope.Bind<BoosterIconsService, IBoosterIconsService>();
    auto& start = scope.Get<Boot::StartPlan>();
    start.AddSave<BoosterSaveLoadService, GlobalBoosterStorage>();
    start.At(Boot::StartMoment::Visuals, &IBoosterIconsService::Initialize);
    start.At(Boot::StartMoment::Visuals, &IGlobalBoosterService::Initialize);
}

void AddBoosters() {
    engine::ComponentTypes::Add<BuildersRushTargetViewMonoComponent, GoldenMadnessGameModeMultiplierView>();
    PanelPresenterTypes::Add<StampsFestivalPanelPresenter>(PanelName::StampsFestivalPanel);
    PanelPresenterTypes::Add<GoldenMadnessPanelPresenter>(PanelName::GoldenMadnessPanel);
    PanelPresenterTypes::Add<BuildersRushPanelPresenter>(PanelName::BuildersRushPanel);
    PanelPresenterTypes::Add<BigDealPanelPresenter>(PanelName::BigDealPanel);
}

}
