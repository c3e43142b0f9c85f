#pragma once

#include "engine/scopes/Scope.hpp"

namespace Features::Competitions {

// What outlives the tournaments: their store and their payout.
void InstallTournament(engine::Scope& scope);
// Makes the kind known to the calendar, with its tables, views and panel.
void AddTournament();

}
