#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Boosters {

// When the running boosters end.
class IBoosterSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
