#include "features/minislot/mode/MiniSlotBootstrapState.hpp"

#include "features/minislot/mode/MiniSlotEnterBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Global::PanelName;

Task<> MiniSlotBootstrapState::Enter(CancellationToken token) {
    _panelService->HidePanelForce(PanelName::CommonPanel);
    _sceneService->GameSceneComponentsProvider().EnableScene();
    if (!_spinService->CanSpin()) // for the bet that he has chosen
        _multiplySpinService->UpdateValue();
    co_await _panelService->OpenPanelWithPresenterHidden<MiniSlotGamePanelPresenter>(
        PanelName::MiniSlotGamePanel);
    token.ThrowIfCancelled();
    Presenter().ForceShow();
    _autoSpinRunner->Initialize();
    PlaySound(Presentation::AudioClipName::MiniSlotAmbient, Presentation::SoundType::Music);
    const Task<> opening = Presenter().PlayOpening(); // a player's first tap need not wait
    if (Record().IsBonusGame) {
        co_await opening.Under(token);
        co_await EnterNext<MiniSlotEnterBonusGameState>(token);
    } else
        co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
