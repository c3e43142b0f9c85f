#pragma once

namespace Markov {

// Adds the node that decides how many event cards a hand holds.
void AddEventCardsNode();

}
