#pragma once

#include "features/blackjack/cards/Card.hpp"
#include "features/blackjack/cards/CardData.hpp"

#include <vector>

namespace Features::BlackJack {

// Knows all cards and the ones of the tutorial.
class IDeckDataService {
public:
    virtual ~IDeckDataService() = default;
    virtual std::vector<CardData> CreateGameDeck() const = 0;
    // The hands of the tutorial, in their order.
    virtual std::vector<std::vector<CardData>> CreatePreparedDeck() const = 0;
    virtual int GetCardsCountInDeck() const = 0;
    virtual int GetCardId(CardType cardType, CardValueType cardValueType) const = 0;
};

}
