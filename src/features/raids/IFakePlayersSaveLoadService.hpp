#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Raids {

class IFakePlayersSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
