#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Shop {

// Whether the starter pack was shown or bought.
class IOfferStarterPackSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
