#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace SaveSystem {

// Stores the player's own object, PlayerGlobalSaveData.
class IPlayerSaveLoadService : public virtual ISaveLoadService {};

}
