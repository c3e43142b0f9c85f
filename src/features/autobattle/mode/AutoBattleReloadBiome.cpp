#include "features/autobattle/mode/AutoBattleReloadBiome.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleReloadBiome::Enter(CancellationToken token) {
    const auto clouds = co_await _loadingScreen->Cover();
    token.ThrowIfCancelled();
    _levelService->StartAgain();
    _board->Show();
    FightPanel().ShowLevel();
    EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

}
