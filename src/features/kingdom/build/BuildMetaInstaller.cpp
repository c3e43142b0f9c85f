#include "features/kingdom/build/BuildMetaInstaller.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/kingdom/build/BuildMetaGameLoopState.hpp"
#include "features/kingdom/build/BuildMetaGameSceneComponentsProvider.hpp"
#include "features/kingdom/build/BuildMetaStateMachine.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "features/kingdom/build/CongratulationsPanel.hpp"
#include "features/kingdom/build/CongratulationsPanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Kingdom {

namespace {

void InstallBuildMeta(engine::Scope& scope) {
    scope.Bind<BuildMetaRuntimeService>();
    scope.Bind<BuildMetaScenarioPool, IBuildMetaScenarioPool>();
    scope.Bind<BuildMetaPayment>();
    scope.Bind<BuildMetaUpgradeScenario>();
    scope.Bind<BuildMetaKingdomAdvancementScenario>();
    scope.Bind<BiomeAttackBuildDestroyEffect>();
}

}

void AddBuildMeta() {
    engine::ComponentTypes::Add<BuildMetaTargetElementViewMonoComponent, TargetElement>();
    Ui::PanelPresenterTypes::Add<BuildMetaGamePanelPresenter>(Global::PanelName::BuildMetaGamePanel);
    Ui::PanelPresenterTypes::Add<CongratulationsPanelPresenter>(Global::PanelName::CongratulationsPanel);
    Boot::AddGameMode<BuildMetaStateMachine, BuildMetaGameSceneComponentsProvider>(
        {.LoadState = Boot::GlobalState::LoadBuildMetaState,
         .SceneName = "BuildMetaGameScene",
         .Currency = [](const Rewards::Wallet& wallet) -> const Rewards::Account& { return wallet.Money; }},
        InstallBuildMeta);
}

}
