#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::BlackJack {

using namespace engine;

void DeckClickController::DisableDeckButton() {
    if (IsCanBePressed())
        _disabledAt = FrameLoop::Current().Time();
    DeckClicks::DisableDeckButton();
}

Task<> DeckClickController::OnTapTooEarly() {
    _haste->Hurry();
    constexpr double patienceOverCards = 0.25, untilCardsAreDealt = 1; // seconds
    const bool isHandPlayed =
        _cardViewService->AnyCardLies() || FrameLoop::Current().Time() - _disabledAt < untilCardsAreDealt;
    if (co_await LastTap::Current().Wait([this] { return IsCanBePressed(); },
                                         isHandPlayed ? patienceOverCards : LastTap::Patience))
        SingleClick().Raise();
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
