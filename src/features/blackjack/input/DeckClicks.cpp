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
        HoldOnceEnabled();
        return;
    }
    const bool couldBePressed = _isCanBePressed; // a tap's handler draws, which ends that
    if (!_autoRollService->AutoRollEnabled().Value()) {
        HoldOnceEnabled(); // before the handlers, since a window that they open takes the tap's place
        if (!couldBePressed)
            OnTapTooEarly();
    }
    _pointerDown.Raise();
    _singleClick.Raise();
    if (_autoRollService->AutoRollEnabled().Value())
        DisableAutoRoll();
}

// A finger that comes too early and stays holds the deck from the moment when it can be pressed.
Task<> DeckClicks::HoldOnceEnabled() {
    const bool isStillMeant = co_await LastTap::Current().Wait(
        [this] { return _isCanBePressed || !_isTouched; }, LastTap::AsLongAsItTakes);
    if (!isStillMeant || !_isTouched || !CanBeHeld())
        co_return;
    _pressTask.Start();
    // A window that opens meanwhile ends the hold.
    const bool isUncovered =
        co_await LastTap::Current().Wait([this] { return !_isTouched; }, LastTap::AsLongAsItTakes);
    if (!isUncovered)
        _pressTask.Cancel();
}

void DeckClicks::OnPointerUp() {
    _isTouched = false;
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
    _stoppedAt = FrameLoop::Current().RealTime();
    co_await Frames(framesUntilItEnds);
    _autoRollService->AutoRollEnabled().SetValue(false);
}

}
