#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::BlackJack {

// For the whole run: the progress through the prepared hands, with its save.
void InstallDeckStorage(engine::Scope& projectScope);
// For a blackjack table: its bet, its cards, and the dealer with what decides the hands.
void InstallDecks(engine::Scope& tableScope);

}
