#include "features/blackjack/decks/CombosCalculator.hpp"

#include "engine/random/Random.hpp"

#include <algorithm>
#include <stdexcept>

namespace Features::BlackJack {

namespace {

constexpr int minTotal = 16, maxTotal = 25;

int ValueOf(const Card& card) { return std::min(int(card.CardValueType), 10); }

bool IsEventCard(const Card& card) { return card.CardValueType <= CardValueType::Eight; }

}

CombosCalculator::CombosCalculator() {
    for (const CardType color : {CardType::Blue, CardType::Green, CardType::Orange, CardType::Purple})
        for (int value = int(CardValueType::One); value <= int(CardValueType::King); ++value)
            _deck.push_back({color, CardValueType(value)});
}

void CombosCalculator::Initialize() {
    _combos.clear();
    for (int length = MinLength; length <= MaxLength; ++length)
        FillCombosFor(length);
}

void CombosCalculator::FillCombosFor(int length) {
    Collect({}, length, 0, 0, 0);
    for (auto& [key, combos] : _combos)
        if (key.first == length)
            SortByEventCards(combos, length);
}

void CombosCalculator::Collect(Combo combo, int length, int count, int firstPlace, int total) {
    if (count == length) {
        if (total >= minTotal)
            _combos[{length, total}].All.push_back(combo);
        return;
    }
    for (int place = firstPlace; place < int(_deck.size()); ++place) {
        const int nextTotal = total + ValueOf(_deck[std::size_t(place)]);
        combo[std::size_t(count)] = std::uint8_t(place);
        if (nextTotal <= maxTotal && !(count == 1 && BeginsWithPair(combo)))
            Collect(combo, length, count + 1, place + 1, nextTotal);
    }
}

// These openings are kept for the hands that pay a pair.
bool CombosCalculator::BeginsWithPair(const Combo& combo) const {
    const CardValueType first = _deck[combo[0]].CardValueType;
    return first == _deck[combo[1]].CardValueType && _pairs->Find(first);
}

void CombosCalculator::SortByEventCards(Combos& combos, int length) const {
    const auto countEventCards = [&](const Combo& combo) {
        return std::count_if(combo.begin(), combo.begin() + length,
                             [&](std::uint8_t place) { return IsEventCard(_deck[place]); });
    };
    std::ranges::stable_sort(combos.All, std::greater(), countEventCards);
    for (std::size_t least = 0; least < combos.CountWithEventCards.size(); ++least)
        combos.CountWithEventCards[least] = std::size_t(std::ranges::count_if(
            combos.All, [&](const Combo& combo) { return countEventCards(combo) >= std::ptrdiff_t(least); }));
}

std::vector<Card> CombosCalculator::GetDouble(CardValueType cardValueType) {
    std::vector<Card> cards;
    std::ranges::copy_if(_deck, std::back_inserter(cards),
                         [&](const Card& card) { return card.CardValueType == cardValueType; });
    engine::Random& random = engine::Random::Shared();
    std::swap(cards[0], cards[std::size_t(random.Integer(0, int(cards.size())))]);
    std::swap(cards[1], cards[std::size_t(random.Integer(1, int(cards.size())))]);
    cards.resize(2);
    return cards;
}

std::vector<Card> CombosCalculator::GetCombo(int targetValue, int length, int countEventsCard) {
    const Combos* wanted = Find(targetValue, length);
    if (!wanted)
        throw std::out_of_range("No " + std::to_string(length) + " cards make " +
                                std::to_string(targetValue));
    if (countEventsCard == 0)
        return Pick(*wanted, length, countEventsCard);
    for (int count = MinLength; count <= MaxLength && countEventsCard <= MaxLength; ++count)
        if (const Combos* combos = Find(targetValue, count);
            combos && combos->CountWithEventCards[std::size_t(countEventsCard)] > 0)
            return Pick(*combos, count, countEventsCard);
    throw std::runtime_error("CANNOT FIND COMBO");
}

std::vector<Card> CombosCalculator::Pick(const Combos& combos, int length, int countEventsCard) const {
    const std::size_t choice = combos.CountWithEventCards[std::size_t(countEventsCard)];
    const Combo& combo = combos.All[std::size_t(engine::Random::Shared().Integer(0, int(choice)))];
    std::vector<Card> cards;
    for (int card = 0; card < length; ++card)
        cards.push_back(_deck[combo[std::size_t(card)]]);
    return cards;
}

const CombosCalculator::Combos* CombosCalculator::Find(int targetValue, int length) const {
    const auto combos = _combos.find({length, targetValue});
    return combos == _combos.end() ? nullptr : &combos->second;
}

}
