#include "features/minislot/mode/MiniSlotTutorialTakeWinState.hpp"

#include "logging/Log.hpp"
#include "ui/loading/BlackScreenPanel.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::StageId;

Task<> MiniSlotTutorialTakeWinState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter MiniSlot TakeWin");
    _subscriptions += Panel().TakeWinButton->Clicked.Subscribe([this] { Teach(StageId::MiniSlotTakeWin); });
    co_await MiniSlotWaitSpinState::Enter(token);
    co_await _panelService->OpenPanelWithPresenter<Ui::BlackScreenPanelPresenter>(
        Global::PanelName::BlackScreenPanel);
    if (token.IsCancelled())
        co_return;
    // In front of the dark and not in it, since that is still fading in.
    SceneObject& front = _uiFactory->GetRootFor(Global::PanelLocation::Content);
    SceneObject& button = Panel().TakeWinButton->Holder();
    _liftedButton.emplace(button, front);
    PointAt(button.GetTransform(), front);
}

Task<> MiniSlotTutorialTakeWinState::Exit(CancellationToken token) {
    _liftedButton.reset();
    _panelService->HidePanelWithAnimation(Global::PanelName::BlackScreenPanel);
    return MiniSlotWaitSpinState::Exit(std::move(token));
}

}
