#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Raids {

// The next robbery's victim.
class IFakePlayersSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
