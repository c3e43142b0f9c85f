#include "boot/modes/GameModeScene.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/minislot/event/MiniSlotGameContentEntity.hpp"
#include "features/minislot/mode/MiniSlotGameSceneComponentsProvider.hpp"
#include "features/minislot/mode/MiniSlotState.hpp"
#include "features/minislot/mode/MiniSlotStateMachine.hpp"
#include "features/minislot/panel/DisableAutoSpinOnPress.hpp"
#include "presentation/bets/BetNotice.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::MiniSlot {

using namespace engine;

namespace {

// The machine stands as the run has it; the mode only shows it.
void InstallMiniSlotMode(Scope& scope) {
    auto& run = scope.Get<GlobalEvents::IGlobalEventsGameContentService>()
                    .GetShownEntity<MiniSlotGameContentEntity>();
    // The run's own one stops with it, while the player may go on.
    scope.Bind<Foundation::DateTimeCounter>(run.ContentData().StartDate, run.ContentData().EndDate,
                                            CancellationSource());
    scope.BindInstance(run.Container().Get<MiniSlotRuntimeDataService>());
    scope.BindInstance(run.Container().Get<MiniSlotMultiplySpinService>());
    scope.BindInstance(run.Container().Get<MiniSlotSpinService>());
    scope.Bind<MiniSlotAutoSpinRunner>();
    scope.Bind<MiniSlotShownSpin>();
    scope.Bind<Presentation::BetNotice>(&scope);
}

}

void AddMiniSlotMode() {
    ComponentTypes::Add<DisableAutoSpinOnPress, MiniSlotCounter, MiniSlotEnterBonusAnimationMonoComponent,
                        MiniSlotLampsMonoComponent, MiniSlotProgressUIMonoComponent,
                        MiniSlotSpinButtonViewMonoComponent, MiniSlotViewMonoComponent>();
    Ui::PanelPresenterTypes::Add<MiniSlotGamePanelPresenter>(Global::PanelName::MiniSlotGamePanel);
    Boot::AddGameMode<MiniSlotStateMachine, MiniSlotGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadMiniSlotState,
         .SceneName = "MiniSlotGameScene",
         .Event = GlobalEvents::ContentType::MiniSlot,
         .Currency = [](const Rewards::Wallet& wallet) -> const Rewards::Account& {
             return wallet.FoldCurrency;
         },
         .UnloadsOthers = true,
         .IsReady = Boot::GameMode::Ready::BeforeItBegins},
        InstallMiniSlotMode);
}

}
