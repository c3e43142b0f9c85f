#pragma once

#include "features/blackjack/cards/Card.hpp"

#include <vector>

namespace Features::BlackJack {

// Finds cards that make a decided hand.
class ICombosCalculator {
public:
    virtual ~ICombosCalculator() = default;
    // Prepares the tables; called before the first deal.
    virtual void Initialize() = 0;
    // Two cards of this value in different colours.
    virtual std::vector<Card> GetDouble(CardValueType cardValueType) = 0;
    // Cards with this total, from 16 to 25, that don't begin with a pair which means something else. So many
    // of them as asked for, from 2 to 4; when the hand must hold event cards, which are those from One to
    // Eight, as few as can hold them. An error when there is no such hand.
    virtual std::vector<Card> GetCombo(int targetValue, int length, int countEventsCard) = 0;
};

}
