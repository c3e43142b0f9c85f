#include "balance/BalanceTables.hpp"
#include "boot/modes/GameModeScene.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/plinko/PlinkoGameContentEntity.hpp"
#include "features/plinko/board/PlinkoBoostBonusMonoComponent.hpp"
#include "features/plinko/board/PlinkoHitAnimationMonoComponent.hpp"
#include "features/plinko/board/PlinkoSceneGameComponentsProvider.hpp"
#include "features/plinko/board/PlinkoTypeMonoComponent.hpp"
#include "features/plinko/panel/PlinkoGamePanelPresenter.hpp"
#include "features/plinko/states/PlinkoStateMachine.hpp"
#include "features/shop/minishops/MiniShopPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Plinko {

using namespace engine;
using Global::PanelName;

namespace {

// The board shares the record of the run, without which it can't be entered.
void InstallPlinkoMode(Scope& scope) {
    auto& run =
        scope.Get<GlobalEvents::IGlobalEventsGameContentService>().GetShownEntity<PlinkoGameContentEntity>();
    scope.BindInstance(run.Container().Get<Foundation::DateTimeCounter>());
    scope.BindInstance(Share<PlinkoDataService>(&run.Container().Get<PlinkoDataService>()));
    scope.Bind<PlinkoMultiplyBallsService>();
    scope.Bind<BoostRewardGiver>();
    scope.Bind<PlinkoRound>();
    scope.Bind<PlinkoFactory>();
    scope.Bind<Presentation::BetNotice>(&scope);
    Markov::InstallPlinkoChain(scope);
}

}

void AddPlinko() {
    Balance::BalanceTables::AddAll<PlinkoDefinitionContainer, PlinkoMultipliersContainer,
                                   PlinkoTicketsContainer, PlinkoProgressContainer, PlinkoBoostContainer,
                                   PlinkoBoostRewardContainer>();
    // The other events may pay balls as they start, and only a run has a purse for them.
    GlobalEvents::GameContentKinds::Add<PlinkoGameContentEntity>(
        GlobalEvents::ContentType::Plinko, GlobalEvents::GameContentKinds::Start::BeforeOthers);
    ComponentTypes::Add<PhysicsWorld, Collider, PhysicsBody, PlinkoTypeMonoComponent, PlinkoBallMotion,
                        PlinkoBallCollisionDetector, PlinkoHitAnimationMonoComponent,
                        PlinkoElevatorBonusMonoComponent, PlinkoBoostBonusMonoComponent,
                        PlinkoBucketRewardMonoComponent, PlinkoTargetViewMonoComponent, PlinkoAllWonView,
                        PlinkoProgressRewardViewMonoComponent, PlinkoProgressRewardsMonoComponent,
                        PlinkoBagMonoComponent>();
    Ui::PanelPresenterTypes::Add<PlinkoGamePanelPresenter>(PanelName::PlinkoGamePanel);
    Ui::PanelPresenterTypes::Add<PlinkoInfoPanelPresenter>(PanelName::PlinkoInfoPanel);
    Shop::AddMiniShop(PanelName::PlinkoShopPanel, PlinkoGameContentEntity::ShopTable,
                      Shop::ProductPlacement::Plinko_MiniShop);
    Boot::AddGameMode<PlinkoStateMachine, PlinkoSceneGameComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadPlinkoState,
         .SceneName = "PlinkoGameScene",
         .Event = GlobalEvents::ContentType::Plinko,
         .UnloadsOthers = true},
        InstallPlinkoMode);
}

}
