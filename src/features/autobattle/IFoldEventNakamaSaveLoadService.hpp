#pragma once

#include "savesystem/SaveLoadServiceBase.hpp"

namespace Features::AutoBattle {

// How far folded hands have opened the card battle.
class IFoldEventNakamaSaveLoadService : public virtual SaveSystem::ISaveLoadService {};

}
