#pragma once

namespace Markov {

// Adds the conditions that ask for what the player has: luck, money, energy and the currency of the running
// event. Every graph may use them, so they are added with the first services.
void AddPlayerConditions();

}
