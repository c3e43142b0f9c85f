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
    HideCounters(StateMachine().CancellationToken());
    co_await EnterNext<BuildMetaCongratulationsState>(token);
}

Task<> BuildMetaPrepareCongratulation::HideCounters(CancellationToken token) {
    co_await _runtimeService->LastCrownFlight.Under(token);
    co_await Pause(0.3, token); // the player sees that it counts
    _panelService->GetPanelPresenter(PanelName::CommonPanel).Hide();
}

}
