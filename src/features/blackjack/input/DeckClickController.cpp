#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::BlackJack {

using namespace engine;
using Progression::KingdomAdvancementCardType;

namespace {

// Until then the deck takes no tap, so that the one which ended the auto-roll doesn't draw.
constexpr int framesUntilAutoRollEnds = 5;
// A tap that comes so many seconds before the deck is ready draws as soon as it is.
constexpr double patience = 0.25;

}

DeckClickController::DeckClickController() {
    _holdSubscription += _pressTask.TaskFinished().OnValueChanged([this](bool isFinished) {
        if (isFinished)
            OnHoldFinished();
    });
}

void DeckClickController::Init(Foundation::Actor& deckView) {
    _clicksHandler = deckView.ResolveMonoComponent<Ui::ClicksHandler>();
    SetInputLocked(false);
}

void DeckClickController::EnableDeckButton() {
    _isCanBePressed = true;
    if (const auto tap = std::exchange(_earlyTap, std::nullopt);
        tap && FrameLoop::Current().Time() - *tap < patience)
        _singleClick.Raise();
}

void DeckClickController::SetInputLocked(bool isLocked) {
    _deckSubscriptions.Clear();
    if (isLocked || !_clicksHandler)
        return;
    _deckSubscriptions += _clicksHandler->PointerDown.Subscribe([this] { OnPointerDown(); });
    _deckSubscriptions += _clicksHandler->PointerUp.Subscribe([this] { OnPointerUp(); });
}

void DeckClickController::OnPointerDown() {
    _pointerDown.Raise();
    const bool couldBePressed = _isCanBePressed; // a tap's handler draws, which ends that
    _singleClick.Raise();
    if (_autoRollService->AutoRollEnabled().Value())
        DisableAutoRoll();
    else if (!couldBePressed)
        _earlyTap = FrameLoop::Current().Time();
    else if (_kingdomAdvancementContentOpener->IsContentOpened(KingdomAdvancementCardType::Auto_play))
        _pressTask.Start();
}

void DeckClickController::OnPointerUp() {
    _pointerUp.Raise();
    _pressTask.Cancel();
}

void DeckClickController::OnHoldFinished() {
    _longPress.Raise();
    EnableAutoRoll();
}

void DeckClickController::EnableAutoRoll() {
    if (_gameSimulatorService->IsSimulation())
        return;
    _autoRollService->AutoRollEnabled().SetValue(true);
    _isCanBePressed = true;
    _analyticService->AutoRollUse();
}

Task<> DeckClickController::DisableAutoRoll() {
    _isCanBePressed = false;
    co_await Frames(framesUntilAutoRollEnds);
    _autoRollService->AutoRollEnabled().SetValue(false);
}

}
