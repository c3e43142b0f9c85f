#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::BlackJack {

// For the whole run: the progress through the prepared hands, and the saves of the table.
void InstallDeckStorage(engine::Scope& projectScope);
// For a blackjack table: its bet, its cards, their total, and the dealer with what decides the hands.
void InstallDecks(engine::Scope& tableScope);

}
