#include "features/blackjack/cards/Hand.hpp"

namespace Features::BlackJack {

std::vector<CardValue> Hand::GetCardsValues() const {
    std::vector<CardValue> values;
    for (const CardData& card : _cards)
        values.push_back(card.CardValue);
    return values;
}

void Hand::AddToHand(const std::vector<CardData>& cards) {
    _cards.insert(_cards.end(), cards.begin(), cards.end());
}

std::pair<int, int> Hand::GetHandsCombo() const { return {_cards.at(0).CardId, _cards.at(1).CardId}; }

}
