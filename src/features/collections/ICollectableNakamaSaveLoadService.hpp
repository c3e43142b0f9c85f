#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Collections {

class ICollectableNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
