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
    const auto dark = co_await _panelService->OpenPanelWithPresenter<Ui::BlackScreenPanelPresenter>(
        Global::PanelName::BlackScreenPanel);
    if (token.IsCancelled())
        co_return;
    SceneObject& button = Panel().TakeWinButton->Holder();
    _liftedButton.emplace(button, dark->Panel()->Holder());
    PointAt(button.GetTransform(), dark->Panel()->Holder());
}

Task<> MiniSlotTutorialTakeWinState::Exit(CancellationToken token) {
    _liftedButton.reset();
    _panelService->HidePanelWithAnimation(Global::PanelName::BlackScreenPanel);
    return MiniSlotWaitSpinState::Exit(std::move(token));
}

}
