#pragma once

namespace Features::AutoBattle {

// Makes the battle known: its mode, its panels and their components.
void AddAutoBattleMode();

}
