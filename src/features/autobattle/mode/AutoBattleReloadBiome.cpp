#include "features/autobattle/mode/AutoBattleReloadBiome.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleReloadBiome::Enter(CancellationToken token) {
    co_await _loadingScreen->FastShow();
    token.ThrowIfCancelled();
    _levelService->StartAgain();
    _board->Show();
    FightPanel().ShowLevel();
    _loadingScreen->FastHide();
    EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

}
