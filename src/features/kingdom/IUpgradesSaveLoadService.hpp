#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Kingdom {

class IUpgradesSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
