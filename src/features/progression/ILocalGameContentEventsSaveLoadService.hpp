#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

class ILocalGameContentEventsSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
