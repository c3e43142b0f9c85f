#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"

namespace Features::BlackJack {

// The back of all cards, and the deck's signs for one that deals by itself when held, and for one that does.
struct DeckLook {
    static constexpr const char* FileName = "blackjack/views/DeckLook";

    engine::SpriteHandle Back, Hold, Auto;
};
BOOST_DESCRIBE_STRUCT(DeckLook, (), (Back, Hold, Auto))

}
