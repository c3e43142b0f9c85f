#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::HandEvents {

class IEventBarSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
