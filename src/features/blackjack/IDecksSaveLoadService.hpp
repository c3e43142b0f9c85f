#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::BlackJack {

class IDecksSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
