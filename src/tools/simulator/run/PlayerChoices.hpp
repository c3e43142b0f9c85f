#pragma once

#include "engine/scopes/Scope.hpp"

namespace Tools {

// What a player decides beside his taps on the deck, done as he would do it in the running game.
// The highest bet that he is offered, up to this one.
void ChooseBet(engine::Scope& game, int highest);
// As much as the main shop gives for his money.
void BuyEnergy(engine::Scope& game, double dollars);

}
