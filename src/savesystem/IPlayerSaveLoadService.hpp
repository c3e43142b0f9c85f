#pragma once

#include "savesystem/PlayerGlobalSaveData.hpp"
#include "savesystem/SaveLoadServiceBase.hpp"

namespace SaveSystem {

// Stores the player's own object, PlayerGlobalSaveData.
class IPlayerSaveLoadService : public virtual ISaveLoadServiceOf<PlayerGlobalSaveData> {};

}
