#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::EventBar {

// The points of the running Event Bar.
class IEventBarSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
