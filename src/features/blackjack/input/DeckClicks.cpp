#include "features/blackjack/input/DeckClicks.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/ui/LastTap.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

using namespace engine;

DeckClicks::DeckClicks() {
    _holdSubscription = _pressTask.TaskFinished().OnValueChanged([this](bool isFinished) {
        if (!isFinished)
            return;
        if (!CanBeHeld())
            return _pressTask.TaskProgress().SetValue(-1);
        _longPress.Raise();
        EnableAutoRoll();
    });
}

void DeckClicks::Init(Foundation::Actor& deckView) {
    _clicksHandler = deckView.ResolveMonoComponent<Ui::ClicksHandler>();
    _deckSubscriptions.Clear();
    _isTouched = false; // nobody hears when the finger is lifted
    if (!_clicksHandler)
        return;
    _deckSubscriptions += _clicksHandler->PointerDown.Subscribe([this] { OnPointerDown(); });
    _deckSubscriptions += _clicksHandler->PointerUp.Subscribe([this] { OnPointerUp(); });
}

void DeckClicks::OnPointerDown() {
    _isTouched = true;
    constexpr double doubleTap = 0.5; // many people end auto-play with one
    if (FrameLoop::Current().RealTime() - _stoppedAt < doubleTap) {
        Hold();
        return;
    }
    const bool couldBePressed = _isCanBePressed; // a tap's handler draws, which ends that
    if (!_autoRollService->AutoRollEnabled().Value()) {
        Hold(); // before the handlers, since a window that they open takes the tap's place
        if (!couldBePressed)
            OnTapTooEarly();
    }
    _pointerDown.Raise();
    _singleClick.Raise();
    if (_autoRollService->AutoRollEnabled().Value())
        DisableAutoRoll();
}

// What is shown meanwhile goes on, and the deck deals by itself after that.
Task<> DeckClicks::Hold() {
    if (!CanBeHeld())
        co_return;
    _pressTask.Start();
    const bool isUncovered =
        co_await LastTap::Current().Wait([this] { return !_isTouched; }, LastTap::AsLongAsItTakes);
    if (isUncovered)
        co_return;
    _pressTask.Cancel(); // a window lies there, or a lesson asks for what the finger is doing
    if (_isTouched && _isCanBePressed && !_autoRollService->AutoRollEnabled().Value())
        Hold();
}

void DeckClicks::OnPointerUp() {
    _isTouched = false;
    _pointerUp.Raise();
    _pressTask.Cancel();
}

void DeckClicks::EnableAutoRoll() { _autoRollService->AutoRollEnabled().SetValue(true); }

void DeckClicks::DisableAutoRoll() {
    _stoppedAt = FrameLoop::Current().RealTime();
    _autoRollService->AutoRollEnabled().SetValue(false);
}

}
