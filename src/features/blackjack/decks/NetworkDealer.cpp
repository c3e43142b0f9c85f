#include "features/blackjack/decks/NetworkDealer.hpp"

#include "features/eventbar/IEventBarGameContentEntity.hpp"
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
    if (const Combination* pair = _combinations->Find(result))
        return _combosCalculator->GetDouble(pair->ComboCard);
    if (result == UniqueResultType::TwentyOne) {
        ResetEventCards();
        return _combosCalculator->GetCombo(21, 3, 0);
    }
    if (result == UniqueResultType::OverDraw)
        return _combosCalculator->GetCombo(RandomExtensions::GetRandom(22, 25), 4, countEventCards);
    return _combosCalculator->GetCombo(
        int(result), std::max(RandomExtensions::GetRandom(2, 4), countEventCards), countEventCards);
}

void NetworkDealer::ResetEventCards() {
    if (!_globalEventsGameContentService.Find())
        return;
    if (const auto eventBar =
            _globalEventsGameContentService->GetEntity<EventBar::IEventBarGameContentEntity>())
        eventBar->ResetCardsCounter();
}

}
