#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Competitions {

// The player's tournaments.
class ITournamentNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
