#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Competitions {

class ITournamentNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
