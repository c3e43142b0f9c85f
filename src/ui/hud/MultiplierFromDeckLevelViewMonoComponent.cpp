#include "ui/hud/MultiplierFromDeckLevelViewMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

#include <fmt/core.h>

namespace Ui {

using namespace engine;
using namespace Features::BlackJack;

void MultiplierFromDeckLevelViewMonoComponent::OnStarted() {
    if (const auto& table = _gameModesService->BlackJack())
        if (auto* nextDeckStorage = table->Resolve<INextDeckStorage>())
            _changes =
                nextDeckStorage->OnDeckMultiplierChanged().Subscribe([this] { OnMultiplierChanged(); });
    OnMultiplierChanged();
}

void MultiplierFromDeckLevelViewMonoComponent::OnMultiplierChanged() {
    const auto& table = _gameModesService->BlackJack();
    const auto* deckLevels = table ? table->Resolve<IDeckLevelsService>() : nullptr;
    if (!deckLevels)
        return;
    if (deckLevels->IsDefaultMultiplier())
        Holder().SetActive(false);
    else
        SetMultiplier(float(deckLevels->GetMultiplier()));
}

void MultiplierFromDeckLevelViewMonoComponent::SetMultiplier(float multiplier) {
    _text->SetText(fmt::format("x{}", multiplier));
}

}
