#include "features/blackjack/input/DeckClicks.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

using namespace engine;

DeckClicks::DeckClicks() {
    _holdSubscription = _pressTask.TaskFinished().OnValueChanged([this](bool isFinished) {
        if (!isFinished)
            return;
        _longPress.Raise();
        EnableAutoRoll();
    });
}

void DeckClicks::Init(Foundation::Actor& deckView) {
    _clicksHandler = deckView.ResolveMonoComponent<Ui::ClicksHandler>();
    SetInputLocked(false);
}

void DeckClicks::SetInputLocked(bool isLocked) {
    _deckSubscriptions.Clear();
    if (isLocked || !_clicksHandler)
        return;
    _deckSubscriptions += _clicksHandler->PointerDown.Subscribe([this] { OnPointerDown(); });
    _deckSubscriptions += _clicksHandler->PointerUp.Subscribe([this] { OnPointerUp(); });
}

void DeckClicks::OnPointerDown() {
    _pointerDown.Raise();
    const bool couldBePressed = _isCanBePressed; // a tap's handler draws, which ends that
    _singleClick.Raise();
    if (_autoRollService->AutoRollEnabled().Value())
        DisableAutoRoll();
    else if (!couldBePressed)
        OnTapTooEarly();
    else if (CanBeHeld())
        _pressTask.Start();
}

void DeckClicks::OnPointerUp() {
    _pointerUp.Raise();
    _pressTask.Cancel();
}

void DeckClicks::EnableAutoRoll() {
    _autoRollService->AutoRollEnabled().SetValue(true);
    _isCanBePressed = true;
}

Task<> DeckClicks::DisableAutoRoll() {
    constexpr int framesUntilItEnds = 5; // so that this tap doesn't draw
    _isCanBePressed = false;
    co_await Frames(framesUntilItEnds);
    _autoRollService->AutoRollEnabled().SetValue(false);
}

}
