#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace Features::BlackJack {

using namespace engine;

void DeckClickController::EnableDeckButton() {
    constexpr double patience = 0.25; // seconds
    DeckClicks::EnableDeckButton();
    if (const auto tap = std::exchange(_earlyTap, std::nullopt);
        tap && FrameLoop::Current().Time() - *tap < patience)
        SingleClick().Raise();
}

void DeckClickController::OnTapTooEarly() { _earlyTap = FrameLoop::Current().Time(); }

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
