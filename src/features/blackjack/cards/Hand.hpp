#pragma once

#include "features/blackjack/cards/CardData.hpp"

#include <utility>
#include <vector>

namespace Features::BlackJack {

// The cards that were dealt since the last hand ended, the first one first.
class Hand {
public:
    int CardsCount() const { return int(_cards.size()); }
    std::vector<CardValue> GetCardsValues() const;
    void Reset() { _cards.clear(); }
    void AddToHand(const std::vector<CardData>& cards);
    // The ids of the first two cards, which decide about the reward of a pair. An error with fewer cards.
    std::pair<int, int> GetHandsCombo() const;

private:
    std::vector<CardData> _cards;
};

}
