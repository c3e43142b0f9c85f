#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::BlackJack {

using namespace engine;

DeckClickController::DeckClickController() {
    // The same value is told more than once.
    _valuing = _scoreCounter->Balance().OnValueChanged([this](const int& value) {
        if (std::exchange(_value, value) != value)
            _valuedAt = FrameLoop::Current().Time();
    });
}

Task<> DeckClickController::OnTapTooEarly() {
    _haste->Hurry();
    if (IsHandNew())
        co_return;
    if (co_await LastTap::Current().Wait([this] { return IsCanBePressed(); }))
        SingleClick().Raise();
}

bool DeckClickController::IsHandNew() const {
    constexpr double secondsToRead = 0.5;
    const bool isOnItsWay = !_inputService->CanInput() && !_cardsToDraw->Cards.empty();
    const bool wasRead = _value > 0 && FrameLoop::Current().Time() - _valuedAt > secondsToRead;
    return isOnItsWay || (_cardViewService->AnyCardLies() && !wasRead);
}

bool DeckClickController::CanBeHeld() const {
    const bool isWaitingForEnergy = _inputService->CanInput() && !IsCanBePressed();
    return !isWaitingForEnergy && _kingdomAdvancementContentOpener->IsContentOpened(
                                      Progression::KingdomAdvancementCardType::Auto_play);
}

void DeckClickController::EnableAutoRoll() {
    if (_gameSimulatorService->IsSimulation())
        return;
    DeckClicks::EnableAutoRoll();
    _analyticService->AutoRollUse();
}

}
