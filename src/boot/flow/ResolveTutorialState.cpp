#include "boot/flow/ResolveTutorialState.hpp"

#include "presentation/tutorial/ITutorialService.hpp"
#include "ui/loading/GameLoadingPanelPresenter.hpp"

namespace Boot {

using namespace engine;

Task<> ResolveTutorialState::Run(CancellationToken) {
    using Presentation::StageId;
    const bool hasBuilt =
        _container->Get<Presentation::ITutorialService>().GetTutorialStage(StageId::BuildMeta).IsCompleted;
    SetProgress(100, hasBuilt ? "Load Game" : "Load Tutorial Game");
    co_await _container->Get<IGameStateMachine>().EnterState(
        hasBuilt ? GlobalState::LoadDefaultState : GlobalState::LoadBuildMetaTutorialState);
    _container->Get<Ui::IPanelService>()
        .GetPanelPresenter<Ui::GameLoadingPanelPresenter>(Global::PanelName::GameLoadingPanel)
        .MakeWay();
}

}
