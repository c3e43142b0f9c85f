#pragma once

#include "features/blackjack/decks/Deck.hpp"
#include "features/blackjack/decks/PreparedDeck.hpp"

namespace Features::BlackJack {

// Knows the cards of the game.
class IDeckDataService {
public:
    virtual ~IDeckDataService() = default;
    virtual Deck CreateGameDeck() const = 0;
    virtual PreparedDeck CreatePreparedDeck() const = 0;
    virtual int GetCardsCountInDeck() const = 0;
    // An error for a card that the deck doesn't have.
    virtual int GetCardId(CardType cardType, CardValueType cardValueType) const = 0;
};

}
