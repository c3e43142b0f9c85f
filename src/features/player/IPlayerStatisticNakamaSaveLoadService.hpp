#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Player {

class IPlayerStatisticNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
