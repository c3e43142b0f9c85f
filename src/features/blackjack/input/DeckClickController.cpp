#include "features/blackjack/input/DeckClickController.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> DeckClickController::OnTapTooEarly() {
    _haste->Hurry();
    constexpr double patienceOverCards = 0.25; // seconds
    if (co_await LastTap::Current().Wait([this] { return IsCanBePressed(); },
                                         IsHandPlayed() ? patienceOverCards : LastTap::Patience))
        SingleClick().Raise();
}

bool DeckClickController::IsHandPlayed() const {
    const bool isOnItsWay = !_inputService->CanInput() && !_cardsToDraw->Cards.empty();
    return isOnItsWay || _cardViewService->AnyCardLies();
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
