#include "features/autobattle/mode/AutoBattleTransitLevelState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleTransitLevelState::Play(CancellationToken token) {
    constexpr double untilItIsInSight = 1.75; // seconds
    _effects->PlaySound(Presentation::AudioClipName::AutoBattleNextLevel);
    const Task<> transit = _levelTransitService->TransitLevel(token);
    co_await Pause(untilItIsInSight, token);
    FightPanel().Show();
    FightPanel().ShowLevel();
    co_await _board->EnablePlaceHolders(token);
    co_await transit;
    EnterNext<AutoBattleUpdateMultiplierState>(token);
}

}
