#pragma once

namespace Markov {

// Adds the nodes that keep to a budget: what an attack, a robbery or a hunt will pay, and how many event
// cards a hand holds.
void AddBonusNodes();

}
