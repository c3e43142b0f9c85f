#include "features/raids/attack/BiomeAttackLazyInitializationState.hpp"

#include "foundation/tasks/Tolerate.hpp"

namespace Features::Raids {

using namespace engine;

Task<> BiomeAttackLazyInitializationState::Enter(CancellationToken token) {
    // Whoever enters the mode waits for it, and leads the player back when there is nothing to attack.
    co_await Foundation::Tolerate<Log::Gameplay>("Nobody can be attacked:", SpawnKingdom(token));
    StateMachine().ConfirmInitialization();
}

Task<> BiomeAttackLazyInitializationState::SpawnKingdom(CancellationToken token) {
    if (std::exchange(_debug->IsActiveDebug, false)) {
        _selection->InitializeForDebug(_debug->IndexBiome);
        return _kingdom->SpawnForDebug(_selection->CurrentEnemy()->BiomeNumber, _debug->LevelsBuildings,
                                       token);
    }
    if (!_selection->CurrentEnemy())
        _selection->InitializeCurrentPlayersForAttack();
    return _tutorialService->GetTutorialStage(Presentation::StageId::BiomeAttack).IsCompleted
               ? _kingdom->Spawn(_selection->CurrentEnemy(), token)
               : _kingdom->SpawnForTutorial(token);
}

}
