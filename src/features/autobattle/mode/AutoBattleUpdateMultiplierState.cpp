#include "features/autobattle/mode/AutoBattleUpdateMultiplierState.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleUpdateMultiplierState::Play(CancellationToken token) {
    if (!_turnService->CanAttack()) {
        _autoRollService->AutoRollEnabled().SetValue(false);
        co_await _singlePanelScenarioService
            ->OpenPanelWithoutInputCheck(Global::PanelName::AutoBattleShopPanel)
            .Under(token);
    }
    _multiplySpinService->UpdateValue();
    EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

}
