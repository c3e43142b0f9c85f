#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/blackjack/cards/CardData.hpp"

namespace Features::BlackJack {

// The pictures of a card's layers, found by its colour and value.
struct CardPictures {
    engine::SpriteHandle Background, Icon, Number;

    static CardPictures Of(const CardData& cardData);
};

}
