#pragma once

namespace Markov {

// Adds the conditions that ask for what is already decided about a hand, and for the events around it.
void AddHandConditions();

}
