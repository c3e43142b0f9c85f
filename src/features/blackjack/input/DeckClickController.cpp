#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::BlackJack {

using namespace engine;

void DeckClickController::EnableDeckButton() {
    DeckClicks::EnableDeckButton();
    if (FrameLoop::Current().Time() < std::exchange(_tapHoldsUntil, 0))
        SingleClick().Raise();
}

void DeckClickController::OnTapTooEarly() {
    constexpr double patience = 0.25, patienceWithoutCards = 2; // seconds
    const bool areCardsDealt = _gameService->HandCardsCount() > 0;
    _tapHoldsUntil = FrameLoop::Current().Time() + (areCardsDealt ? patience : patienceWithoutCards);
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
