#include "features/kingdom/build/BuildMetaResolveGameLoopState.hpp"

#include "features/kingdom/build/BuildMetaTutorialGameLoopState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaResolveGameLoopState::Enter(CancellationToken token) {
    const bool knowsIt = _tutorialService->GetTutorialStage(Presentation::StageId::BuildMeta).IsCompleted;
    return knowsIt ? EnterNext<BuildMetaGameLoopState>(token)
                   : EnterNext<BuildMetaTutorialGameLoopState>(token);
}

}
