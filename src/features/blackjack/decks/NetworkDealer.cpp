#include "features/blackjack/decks/NetworkDealer.hpp"

#include "features/handevents/IEventBarGameContentEntity.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>

namespace Features::BlackJack {

std::vector<int> NetworkDealer::GetHand() {
    std::vector<int> ids;
    for (const Card& card : FindCards())
        ids.push_back(_deckDataService->GetCardId(card.CardColorType, card.CardValueType));
    if (Boot::IAnalyticService* analytics = _analyticService.Find())
        analytics->DrawResult(_blackJackMarkovProcessData->Result);
    return ids;
}

std::vector<Card> NetworkDealer::FindCards() {
    using Foundation::RandomExtensions;
    const UniqueResultType result = _blackJackMarkovProcessData->Result;
    const int countEventCards = _blackJackMarkovProcessData->CountEventCards;
    switch (result) {
    case UniqueResultType::Jacks:
        return _combosCalculator->GetDouble(CardValueType::Jack);
    case UniqueResultType::Queens:
        return _combosCalculator->GetDouble(CardValueType::Queen);
    case UniqueResultType::Kings:
        return _combosCalculator->GetDouble(CardValueType::King);
    case UniqueResultType::Tens:
        return _combosCalculator->GetDouble(CardValueType::Ten);
    case UniqueResultType::Nines:
        return _combosCalculator->GetDouble(CardValueType::Nine);
    case UniqueResultType::TwentyOne:
        ResetEventCards();
        return _combosCalculator->GetCombo(21, 3, 0);
    case UniqueResultType::OverDraw:
        return _combosCalculator->GetCombo(RandomExtensions::GetRandom(22, 25), 4, countEventCards);
    default: // the result is the total itself
        return _combosCalculator->GetCombo(
            int(result), std::max(RandomExtensions::GetRandom(2, 4), countEventCards), countEventCards);
    }
}

void NetworkDealer::ResetEventCards() {
    if (!_globalEventsGameContentService.Find())
        return;
    if (const auto eventBar =
            _globalEventsGameContentService->GetEntity<HandEvents::IEventBarGameContentEntity>())
        eventBar->ResetCardsCounter();
}

}
