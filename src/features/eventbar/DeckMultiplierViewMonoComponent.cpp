#include "features/eventbar/DeckMultiplierViewMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/MultiplierUIPanelConfiguration.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"

#include <fmt/format.h>

namespace Features::EventBar {

void DeckMultiplierViewMonoComponent::OnStarted() {
    const auto& table = *_gameModesService->BlackJack();
    const auto& look = *table.Resolve<BlackJack::MultiplierUIPanelConfiguration>();
    const bool isMaxBet = table.Resolve<BlackJack::INextDeckStorage>()->NeedToShowMaxBetView();
    _text->SetText(fmt::format("x{}", table.Resolve<BlackJack::IDeckLevelsService>()->GetMultiplier()));
    _text->SetOutlineColor(look.ColorOf(isMaxBet));
    _text->SetShadowColor(look.ColorOf(isMaxBet));
    _badge->SetSprite(look.SpriteOf(isMaxBet));
}

}
