#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::AutoBattle {

class IFoldEventNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
