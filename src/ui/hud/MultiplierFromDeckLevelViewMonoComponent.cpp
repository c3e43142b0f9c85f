/*
 * Shows the bet of the current visit as a multiplier, read once at the start. Without a table,
 * without the service on it or with a bet of 1, the whole object is switched off.
 */
#include "ui/hud/MultiplierFromDeckLevelViewMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IWonGameService.hpp"

#include <fmt/core.h>

namespace Ui {

using namespace engine;
using namespace Features::BlackJack;

void MultiplierFromDeckLevelViewMonoComponent::OnStarted() {
    const auto& table = _gameModesService->BlackJack();
    const auto* visit = table ? table->Resolve<IWonGameService>() : nullptr;
    if (!visit || visit->VisitBet() == 1)
        Holder().SetActive(false);
    else
        SetMultiplier(float(visit->VisitBet()));
}

void MultiplierFromDeckLevelViewMonoComponent::SetMultiplier(float multiplier) {
    // A multiplier of 2.5 reads x2.5.
    _text->SetText(fmt::format("x{}", multiplier));
}

}
