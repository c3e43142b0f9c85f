#include "features/competitions/event/TournamentInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "boot/start/StartPlan.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/competitions/event/TournamentButtonMonoComponent.hpp"
#include "features/competitions/event/TournamentButtonProgressMonoComponent.hpp"
#include "features/competitions/event/TournamentGameContentEntity.hpp"
#include "features/competitions/event/TournamentProgressBarAnimationMonoComponent.hpp"
#include "features/competitions/event/TournamentRewardsScenarioFactory.hpp"
#include "features/competitions/event/TournamentWarmupEntity.hpp"
#include "features/competitions/panel/PointsTargetMonoComponent.hpp"
#include "features/competitions/panel/TournamentEndPanel.hpp"
#include "features/competitions/panel/TournamentPanelPresenter.hpp"
#include "features/competitions/panel/TournamentProgressRewardView.hpp"
#include "features/competitions/panel/TournamentRows.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Competitions {

using namespace engine;
using Global::PanelName;

void InstallTournament(Scope& scope) {
    scope.Bind<TournamentNakamaSaveLoadService, ITournamentNakamaSaveLoadService>();
    scope.Bind<TournamentRuns>();
    scope.Bind<TournamentClaims>();
    scope.Bind<TournamentPayout>();
    scope.Bind<TournamentRows>();
    scope.Bind<CompetitionGiveout>();
    scope.Bind<TournamentRewardsScenarioFactory, ITournamentRewardsScenarioFactory>();
    scope.Get<Boot::StartPlan>().AddSave<TournamentNakamaSaveLoadService, TournamentRuns>();
}

void AddTournament() {
    using Balance::BalanceTables;
    BalanceTables::AddAll<TournamentDefinitionsContainer, TournamentTypeContainer,
                          TournamentMembersStartScoreContainer, TournamentBotConfigurationContainer,
                          TournamentProgressContainer>();
    for (const char* table : TournamentMemberRewardsDataContainer::TableNames)
        BalanceTables::Add<TournamentMemberRewardsDataContainer>(table);
    GlobalEvents::GameContentKinds::Add<TournamentGameContentEntity>(GlobalEvents::ContentType::Tournament);
    ComponentTypes::Add<
        InfoPanelShower, PointsTargetMonoComponent, TournamentBoardMemberView, TournamentBoardScroll,
        TournamentButtonMonoComponent, TournamentButtonProgressMonoComponent, TournamentEndPanel,
        TournamentProgressBarAnimationMonoComponent, TournamentProgressRewardView, TournamentTrackView>();
    Ui::PanelPresenterTypes::Add<TournamentPanelPresenter>(PanelName::TournamentPanel);
}

}
