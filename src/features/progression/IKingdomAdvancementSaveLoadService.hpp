#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

class IKingdomAdvancementSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
