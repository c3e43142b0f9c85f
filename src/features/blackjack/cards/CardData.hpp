#pragma once

#include "features/blackjack/cards/Card.hpp"

namespace Features::BlackJack {

// What a card counts. One with an additional value counts as either.
struct CardValue {
    int MainValue = 0;
    int AdditionalValue = 0;

    bool operator==(const CardValue&) const = default;
};

// A card on the table. Its pictures follow from its colour and value.
struct CardData {
    int CardId = 0;
    BlackJack::CardValue CardValue;
    BlackJack::CardValueType CardValueType{};
    BlackJack::CardType CardType{};

    bool operator==(const CardData&) const = default;
};

}
