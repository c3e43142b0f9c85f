#include "features/comingsoon/ComingSoon.hpp"

#include "boot/modes/GameModeScene.hpp"
#include "features/comingsoon/ComingSoonSceneProvider.hpp"
#include "features/comingsoon/ComingSoonStateMachine.hpp"

namespace Features::ComingSoon {

void AddComingSoonModes() {
    for (const Boot::GameMode& mode : Boot::AllGameModes())
        Boot::AddGameMode<ComingSoonStateMachine, ComingSoonSceneProvider>(mode.LoadState,
                                                                           [](engine::Scope&) {});
}

}
