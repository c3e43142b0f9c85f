#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Progression {

// The player's place in the calendar.
class IRewardCalendarNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
