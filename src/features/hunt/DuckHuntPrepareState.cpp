#include "features/hunt/DuckHuntPrepareState.hpp"

#include "features/hunt/DuckHuntGamePanelPresenter.hpp"
#include "features/hunt/DuckHuntResolveGameLoopState.hpp"

namespace Features::Hunt {

using namespace engine;

Task<> DuckHuntPrepareState::Enter(CancellationToken token) {
    _payment->Begin();
    co_await _panelService->OpenPanelWithPresenter<DuckHuntGamePanelPresenter>(
        Global::PanelName::DuckHuntPartyGamePanel);
    token.ThrowIfCancelled();
    co_await StateMachine().EnterState<DuckHuntResolveGameLoopState>();
}

}
