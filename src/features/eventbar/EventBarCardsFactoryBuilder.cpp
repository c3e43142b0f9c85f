#include "features/eventbar/EventBarCardsFactoryBuilder.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/cards/CardData.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::EventBar {

void EventBarCardsFactoryBuilder::Build(Foundation::Actor& cardView, const BlackJack::CardData& cardData) {
    _cardsCounter->Forget(cardView);
    const auto& hand = *_gameModesService->BlackJack()->Resolve<Markov::BlackJackMarkovProcessData>();
    if (cardData.CardValueType > BlackJack::CardValueType::Eight ||
        _cardsCounter->CurrentCountEventsCards() >= hand.CountEventCards)
        return;
    cardView.ResolveMonoComponent<BlackJack::BlackJackCardMaterialsProviderMonoComponent>()->SetIcon(
        _warmup->EventConfig().CardViewHearthSprite);
    _cardsCounter->Add(cardView);
}

}
