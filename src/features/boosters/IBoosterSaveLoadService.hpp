#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Boosters {

class IBoosterSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
