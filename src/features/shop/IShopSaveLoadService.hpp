#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Shop {

// The purchases of limited offers.
class IShopSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
