#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Shop {

class IOfferStarterPackSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
