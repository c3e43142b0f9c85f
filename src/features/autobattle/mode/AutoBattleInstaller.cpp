#include "features/autobattle/mode/AutoBattleInstaller.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/autobattle/board/AutoBattlerStandardSlashParticle.hpp"
#include "features/autobattle/event/AutoBattleGameContentEntity.hpp"
#include "features/autobattle/mode/AutoBattleBetButton.hpp"
#include "features/autobattle/mode/AutoBattleDeckClickController.hpp"
#include "features/autobattle/mode/AutoBattleHaste.hpp"
#include "features/autobattle/mode/AutoBattleShownTurn.hpp"
#include "features/autobattle/mode/AutoBattleState.hpp"
#include "features/autobattle/mode/AutoBattleStateMachine.hpp"
#include "features/autobattle/panels/AutoBattleChooseBox.hpp"
#include "features/autobattle/panels/AutoBattleChooseRewardsPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleCompleteLevelPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"
#include "features/autobattle/panels/AutoBattleFightPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleFortunePanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleLevelProgress.hpp"
#include "features/autobattle/panels/AutoBattleLevelProgressLevelItem.hpp"
#include "features/autobattle/panels/AutoBattleLoadingPanel.hpp"
#include "features/autobattle/panels/AutoBattleLoadingPanelPresenter.hpp"
#include "features/autobattle/panels/AutoBattleRulesPanel.hpp"
#include "features/autobattle/panels/AutoBattleRulesPanelPresenter.hpp"
#include "features/blackjack/input/AutoRollService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "presentation/bets/BetNotice.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::AutoBattle {

using namespace engine;

namespace {

// The battle itself belongs to the run; the mode only shows it.
template <class... Services>
void BindFrom(Scope& run, Scope& scope) {
    (scope.BindInstance(run.Get<Services>()), ...);
}

void InstallAutoBattleMode(Scope& scope) {
    auto& run = scope.Get<GlobalEvents::IGlobalEventsGameContentService>()
                    .GetShownEntity<AutoBattleGameContentEntity>();
    BindFrom<AutoBattleSaveLoadService, AutoBattleLevelService, AutoBattleMultiplySpinService,
             AutoBattleTurnService, AutoBattleLevelCompleteService, DisablePlaceHolderService, AutoBattleExit,
             Foundation::DateTimeCounter, GlobalEvents::GameContentEntity>(run.Container(), scope);
    scope.Bind<BlackJack::AutoRollService, BlackJack::IAutoRollService>();
    scope.Bind<AutoBattleDeckClickController, BlackJack::IDeckClickController>();
    scope.Bind<Presentation::BetNotice>(&scope);
    scope.Bind<AutoBattleBetButton>();
    scope.Bind<AutoBattleHaste>();
    scope.Bind<AutoBattleLevelTransitService>();
    scope.Bind<AutoBattleEffects>();
    scope.Bind<AutoBattleBoard>();
    scope.Bind<AutoBattleShownTurn>();
}

}

void AddAutoBattleMode() {
    using Global::PanelName;
    ComponentTypes::Add<AutoBattleCombineCardsAnimationHandler, AutoBattleMultiplySpinView,
                        AutoBattleCardView, AutoBattleChooseBox, AutoBattleDamageNumAnimationMonoComponent,
                        AutoBattleGameDeckViewMonoComponent, AutoBattleEnemyFacade, AutoBattleEnemyHealthView,
                        AutoBattleEnemyRageFillerAnimationMonoComponent, AutoBattleLevelProgress,
                        AutoBattleLevelProgressLevelItem, AutoBattleLevelProvider,
                        AutoBattlePlaceHolderBlocker, AutoBattleRewardBagView, AutoBattleTransitFogMover,
                        AutoBattleTransitLevelScalerMonoComponent, AutoBattlerStandardSlashParticle>();
    Ui::PanelPresenterTypes::Add<AutoBattleFightPanelPresenter>(PanelName::AutoBattleFightPanel);
    Ui::PanelPresenterTypes::Add<AutoBattleLoadingPanelPresenter>(PanelName::AutoBattleLoadingPanel);
    Ui::PanelPresenterTypes::Add<AutoBattleRulesPanelPresenter>(PanelName::AutoBattleRulesPanel);
    Ui::PanelPresenterTypes::Add<AutoBattleCompleteLevelPanelPresenter>(
        PanelName::AutoBattleLevelCompleteRewardsPanel);
    Ui::PanelPresenterTypes::Add<AutoBattleChooseRewardsPanelPresenter>(
        PanelName::AutoBattleChooseRewardPanel);
    Ui::PanelPresenterTypes::Add<AutoBattleFortunePanelPresenter>(PanelName::AutoBattleFortuneWheelPanel);
    Boot::AddGameMode<AutoBattleStateMachine, AutoBattleGameSceneProvider>(
        {.LoadState = Boot::GlobalState::LoadAutoBattleState,
         .SceneName = "AutoBattleGameScene",
         .Event = GlobalEvents::ContentType::Battler,
         .Currency = [](const Rewards::Wallet& wallet) -> const Rewards::Account& {
             return wallet.FoldCurrency;
         },
         .Cover = Global::PanelName::AutoBattleLoadingPanel,
         .UnloadsOthers = true,
         .IsReady = Boot::GameMode::Ready::Whenever,
         .HidesCover = false,
         .TweensAtExit = {}},
        InstallAutoBattleMode);
}

}
