#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::BlackJack {

// How far the tutorial's hands were dealt.
class IDecksSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
