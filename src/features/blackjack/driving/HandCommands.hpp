#pragma once

#include "driver/Driver.hpp"
#include "engine/scopes/Scope.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::BlackJack {

void AddHandCommands(Driving::Driver& driver, std::function<engine::Scope&()> project);

// Lets the next hand be this pair. What is decided with it, such as how a robbery ends, is the caller's.
Markov::BlackJackMarkovProcessData& DealPair(engine::Scope& project, UniqueResultType pair);

}
