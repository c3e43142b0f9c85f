#include "features/boosters/BigDealService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/INextDeckViewService.hpp"
#include "features/blackjack/bets/BlackJackNextDeckMultipliersContainer.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Boosters {

using BlackJack::BlackJackNextDeckMultipliersContainer;

void BigDealService::Begin(const Rewards::BoosterReward&) {
    _nextDeckStorage->ChangeLimiters(Balance::TableOf<BlackJackNextDeckMultipliersContainer>(
        *_balance, "BoosterBigDealMania.Multipliers"));
    if (const auto betButton = Table().Resolve<BlackJack::INextDeckViewService>()->NextDeckActor())
        _deckView = _bigDealConfig->DeckView.Instantiate(betButton->Holder(), &Container());
}

void BigDealService::End() {
    StopAutoRoll();
    _nextDeckStorage->ResetLimiters();
    if (_nextDeckStorage->GetMultiplierData().RewardMultiplier > _nextDeckStorage->MinimumEnergy())
        _nextDeckStorage->DecrementNextDeck(); // from the lowest one that would lead to the highest
    if (_deckView)
        _deckView->Destroy();
}

}
