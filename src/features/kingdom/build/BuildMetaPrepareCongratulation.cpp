#include "features/kingdom/build/BuildMetaPrepareCongratulation.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/kingdom/build/BuildMetaCongratulationsState.hpp"
#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

Task<> BuildMetaPrepareCongratulation::Enter(CancellationToken token) {
    auto& panel =
        _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(PanelName::BuildMetaGamePanel);
    co_await panel.PanelDownAnimation(token);
    co_await Pause(0.25, token);
    _panelService->GetPanelPresenter(PanelName::CommonPanel).Hide();
    _effectsService->PlayConfettiOnBordersOfScreen(StateMachine().CancellationToken(), false);
    co_await EnterNext<BuildMetaCongratulationsState>(token);
}

}
