#include "features/autobattle/mode/AutoBattleBootstrapState.hpp"

#include "features/autobattle/mode/AutoBattleResourceLoadState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleBootstrapState::Enter(CancellationToken token) {
    _panelService->HidePanelForce(Global::PanelName::CommonPanel);
    _saveLoadService->Battle().IndexRewardBlocker = 0;
    _levelService->BuildLevel();
    _multiplySpinService->Initialize();
    return EnterNext<AutoBattleResourceLoadState>(token);
}

}
