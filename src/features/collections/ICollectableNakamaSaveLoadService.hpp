#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Collections {

// The album, as the server stores it.
class ICollectableNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
