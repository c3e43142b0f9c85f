#include "features/hunt/DuckHuntResolveGameLoopState.hpp"

#include "features/hunt/DuckHuntTutorialGameLoopState.hpp"

namespace Features::Hunt {

using namespace engine;
using namespace Presentation;

Task<> DuckHuntResolveGameLoopState::Enter(CancellationToken) {
    _soundsService->PlayAudio(SoundsGroupName::RoyalHuntGameMode, AudioClipName::RoyalHuntGameModeAmbient,
                              SoundType::Music);
    const bool knowsIt = _tutorialService->GetTutorialStage(StageId::DuckHunt).IsCompleted;
    return knowsIt ? StateMachine().EnterState<DuckHuntGameLoopState>()
                   : StateMachine().EnterState<DuckHuntTutorialGameLoopState>();
}

}
