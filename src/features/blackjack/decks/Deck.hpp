#pragma once

#include "features/blackjack/cards/CardData.hpp"

#include <vector>

namespace Features::BlackJack {

struct Deck {
    std::vector<CardData> CardsList;

    // None when the deck has no such card.
    const CardData* Find(int cardId) const;
};

}
