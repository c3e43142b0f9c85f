#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Shop {

class IShopSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
