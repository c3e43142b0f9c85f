#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

class IRewardCalendarNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
