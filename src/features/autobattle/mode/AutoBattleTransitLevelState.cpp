#include "features/autobattle/mode/AutoBattleTransitLevelState.hpp"

#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleTransitLevelState::Play(CancellationToken token) {
    FightPanel().ShowLevel();
    co_await _board->TransitLevel(token);
    EnterNext<AutoBattleUpdateMultiplierState>(token);
}

}
