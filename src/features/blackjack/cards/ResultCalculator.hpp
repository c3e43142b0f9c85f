#pragma once

#include "features/blackjack/cards/Hand.hpp"

namespace Features::BlackJack {

// Values a hand: cards with two values take those that bring it closest to 21 without passing it.
class ResultCalculator {
public:
    static constexpr int MaxResult = 21;
    // The least total that a decided deal makes.
    static constexpr int MinResult = 16;

    explicit ResultCalculator(const Hand& hand) : _hand(hand) {}

    int GetResult() const { return GetResult(_hand.GetCardsValues()); }
    // The smallest total when all pass 21.
    static int GetResult(const std::vector<CardValue>& values);

private:
    const Hand& _hand;
};

}
