#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Player {

class IPlayerProfileNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
