#include "features/blackjack/decks/NetworkDealer.hpp"

#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/eventbar/IEventBarGameContentEntity.hpp"
#include "foundation/collections/CollectionExtensions.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>

namespace Features::BlackJack {

namespace {

// Whoever knows cards also counts an ace as 11: with 21 he takes no further card, nor with less when it
// loses.
bool HasWonBeforeItsLastCard(const std::vector<Card>& cards, UniqueResultType result) {
    const int enoughWithAce =
        result == UniqueResultType::OverDraw ? ResultCalculator::MinResult : ResultCalculator::MaxResult;
    int total = 0;
    bool hasAce = false;
    return std::any_of(cards.begin(), cards.end() - 1, [&](const Card& card) {
        total += std::min(int(card.CardValueType), 10);
        hasAce = hasAce || card.CardValueType == CardValueType::One;
        return total >= ResultCalculator::MinResult || (hasAce && total <= 11 && total + 10 >= enoughWithAce);
    });
}

// By chance, since a fixed order would give the result away. False for cards that win too early in any order.
bool Arrange(std::vector<Card>& cards, UniqueResultType result) {
    for (int attempt = 0; attempt < 50; ++attempt) {
        Foundation::CollectionExtensions::Shuffle(cards);
        if (!HasWonBeforeItsLastCard(cards, result))
            return true;
    }
    return false;
}

}

std::vector<int> NetworkDealer::GetHand() {
    std::vector<Card> cards;
    do
        cards = FindCards();
    while (!Arrange(cards, _blackJackMarkovProcessData->Result));
    if (_blackJackMarkovProcessData->Result == UniqueResultType::TwentyOne)
        ResetEventCards();
    std::vector<int> ids;
    for (const Card& card : cards)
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
    if (result == UniqueResultType::TwentyOne)
        return _combosCalculator->GetCombo(21, 3, 0);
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
