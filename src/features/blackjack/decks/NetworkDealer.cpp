#include "features/blackjack/decks/NetworkDealer.hpp"

#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/eventbar/IEventBarGameContentEntity.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>

namespace Features::BlackJack {

namespace {

// Whoever knows cards counts an ace as 11 where that helps him, and takes no further card once he has won.
bool HasWonBeforeItsLastCard(const std::vector<Card>& cards) {
    std::vector<CardValue> values;
    return std::any_of(cards.begin(), cards.end() - 1, [&](const Card& card) {
        const bool isAce = card.CardValueType == CardValueType::One;
        values.push_back({std::min(int(card.CardValueType), 10), isAce ? 11 : 0});
        return ResultCalculator::GetResult(values) >= ResultCalculator::MinResult;
    });
}

}

std::vector<int> NetworkDealer::GetHand() {
    std::vector<Card> cards;
    do {
        cards = FindCards();
        // With the higher ones at the end, few hands have won before it.
        std::ranges::partial_sort(cards.rbegin(), cards.rend() - 2, cards.rend(), std::greater(),
                                  &Card::CardValueType);
    } while (HasWonBeforeItsLastCard(cards));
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
