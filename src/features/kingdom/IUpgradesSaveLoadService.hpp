#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Kingdom {

// The buildings of the current kingdom.
class IUpgradesSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
