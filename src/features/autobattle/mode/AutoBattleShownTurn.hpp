#pragma once

#include "features/autobattle/battle/AutoBattleTurn.hpp"

namespace Features::AutoBattle {

// The turn that is being shown.
struct AutoBattleShownTurn {
    AutoBattleTurn Turn;
};

}
