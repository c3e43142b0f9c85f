#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

// The player's own events.
class ILocalGameContentEventsSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
