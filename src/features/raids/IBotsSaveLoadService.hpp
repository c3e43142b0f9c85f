#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::Raids {

// The last attack of a bot, and the news.
class IBotsSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
