#include "features/autobattle/mode/AutoBattleTutorialWaitForSpinState.hpp"

#include "logging/Log.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleTutorialWaitForSpinState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter AutoBattle WaitForSpin");
    auto& deck = *_sceneService->GameSceneComponentsProvider().AttackDeck;
    // Before the turn's own handler, which leaves this state.
    _subscriptions += deck.ResolveMonoComponent<Ui::ClicksHandler>()->PointerDown.Subscribe(
        [this] { _tutorialService->CompleteTutorial(Presentation::StageId::AutoBattleCore); });
    PointAt(deck.GetTransform());
    return AutoBattleWaitTurnState::Enter(std::move(token));
}

}
