#pragma once

#include "engine/scopes/Scope.hpp"

namespace Markov {

// Binds what decides the hands of one table: BlackJackMarkovChain and the data in which it leaves its
// decision.
void InstallBlackJackOutcomes(engine::Scope& scope);

}
