#pragma once

#include "engine/base/Object.hpp"
#include "features/blackjack/cards/CardData.hpp"

#include <vector>

namespace Features::BlackJack {

// The hand that is decided but not yet drawn. It waits for the next tap through changes of the bet, shortages
// of energy and visits to other modes, whichever step then draws it.
struct CardsToDraw final : engine::Object {
    std::vector<CardData> Cards;
};

}
