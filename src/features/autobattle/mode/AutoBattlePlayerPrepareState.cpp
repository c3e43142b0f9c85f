#include "features/autobattle/mode/AutoBattlePlayerPrepareState.hpp"

#include "features/autobattle/mode/AutoBattleLevelPrepareState.hpp"
#include "features/autobattle/panels/AutoBattleFightPanelPresenter.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattlePlayerPrepareState::Enter(CancellationToken token) {
    co_await _panelService->OpenPanelWithPresenter<AutoBattleFightPanelPresenter>(
        Global::PanelName::AutoBattleFightPanel);
    token.ThrowIfCancelled(); // the player may have left meanwhile
    auto& scene = _sceneService->GameSceneComponentsProvider();
    scene.TimeLeft->Initialize(*_dateTimeCounter);
    _deckClickController->Init(*scene.AttackDeck);
    _betButton->Listen();
    co_await EnterNext<AutoBattleLevelPrepareState>(token);
}

}
