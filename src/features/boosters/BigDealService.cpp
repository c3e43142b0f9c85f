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
    const bool isLowestBet =
        _nextDeckStorage->GetMultiplierData().RewardMultiplier <= _nextDeckStorage->MinimumEnergy();
    _nextDeckStorage->ResetLimiters();
    if (isLowestBet)
        _nextDeckStorage->SetMultiplierToDefault(); // a step down from there would lead to the highest one
    else
        _nextDeckStorage->DecrementNextDeck();
    if (_deckView)
        _deckView->Destroy();
}

}
