#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Player {

// The player's name and picture.
class IPlayerProfileNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
