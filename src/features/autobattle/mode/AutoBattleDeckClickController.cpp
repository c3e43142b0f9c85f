#include "features/autobattle/mode/AutoBattleDeckClickController.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::AutoBattle {

using namespace engine;

AutoBattleDeckClickController::AutoBattleDeckClickController() {
    _holdSubscription = _pressTask.TaskFinished().OnValueChanged([this](bool isFinished) {
        if (isFinished)
            EnableAutoRoll();
    });
}

void AutoBattleDeckClickController::Init(Foundation::Actor& deckView) {
    _clicksHandler = deckView.ResolveMonoComponent<Ui::ClicksHandler>();
    SetInputLocked(false);
}

void AutoBattleDeckClickController::SetInputLocked(bool isLocked) {
    _deckSubscriptions.Clear();
    if (isLocked || !_clicksHandler)
        return;
    _deckSubscriptions += _clicksHandler->PointerDown.Subscribe([this] { OnPointerDown(); });
    _deckSubscriptions += _clicksHandler->PointerUp.Subscribe([this] { OnPointerUp(); });
}

void AutoBattleDeckClickController::OnPointerDown() {
    _pointerDown.Raise();
    const bool couldBePressed = _isCanBePressed; // the tap's handler starts a turn, which ends that
    _singleClick.Raise();
    if (_autoRollService->AutoRollEnabled().Value())
        DisableAutoRoll();
    else if (couldBePressed)
        _pressTask.Start();
}

void AutoBattleDeckClickController::OnPointerUp() {
    _pointerUp.Raise();
    _pressTask.Cancel();
}

void AutoBattleDeckClickController::EnableAutoRoll() {
    _longPress.Raise();
    _autoRollService->AutoRollEnabled().SetValue(true);
    _isCanBePressed = true;
}

Task<> AutoBattleDeckClickController::DisableAutoRoll() {
    constexpr int framesUntilItEnds = 5; // so that this tap starts no turn
    _isCanBePressed = false;
    co_await Frames(framesUntilItEnds);
    _autoRollService->AutoRollEnabled().SetValue(false);
}

}
