#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

// The claimed cards.
class IKingdomAdvancementSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
