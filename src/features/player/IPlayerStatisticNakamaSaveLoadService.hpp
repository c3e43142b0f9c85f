#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Player {

// The player's counters.
class IPlayerStatisticNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
