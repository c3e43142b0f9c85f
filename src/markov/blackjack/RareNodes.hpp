#pragma once

namespace Markov {

// Adds the nodes for what comes rarely but surely: bonus pairs, event cards, doubles and the magic number.
void AddRareNodes();

}
