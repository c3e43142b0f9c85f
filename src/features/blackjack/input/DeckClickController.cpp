#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::BlackJack {

using namespace engine;

DeckClickController::DeckClickController() {
    _windows = _panelService->PanelOpened().Subscribe([this](Global::PanelName) {
        if (_panelService->AnyPanelOpenedIn(Global::PanelLocation::PopUp))
            _tapHoldsUntil = 0;
    });
}

void DeckClickController::EnableDeckButton() {
    DeckClicks::EnableDeckButton();
    if (FrameLoop::Current().Time() < std::exchange(_tapHoldsUntil, 0))
        SingleClick().Raise();
}

void DeckClickController::DisableDeckButton() {
    DeckClicks::DisableDeckButton();
    _disabledAt = FrameLoop::Current().Time();
}

void DeckClickController::OnTapTooEarly() {
    constexpr double patience = 0.25, untilCardsAreDealt = 1; // seconds
    constexpr double patienceWithoutCards = 5; // a raid's last numbers and points fly for about four
    const double now = FrameLoop::Current().Time();
    const bool isHandPlayed = _gameService->HandCardsCount() > 0 || now - _disabledAt < untilCardsAreDealt;
    _tapHoldsUntil = now + (isHandPlayed ? patience : patienceWithoutCards);
}

bool DeckClickController::CanBeHeld() const {
    return _kingdomAdvancementContentOpener->IsContentOpened(
        Progression::KingdomAdvancementCardType::Auto_play);
}

void DeckClickController::EnableAutoRoll() {
    if (_gameSimulatorService->IsSimulation())
        return;
    DeckClicks::EnableAutoRoll();
    _analyticService->AutoRollUse();
}

}
