#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Raids {

class IBotsSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
