#include "features/comingsoon/ComingSoon.hpp"

#include "boot/modes/GameModes.hpp"
#include "boot/modes/SceneTypes.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/comingsoon/ComingSoonSceneProvider.hpp"
#include "features/comingsoon/ComingSoonStateMachine.hpp"

namespace Features::ComingSoon {

using namespace engine;
using SceneService = Boot::ISceneService<ComingSoonSceneProvider>;

namespace {

Boot::SceneType TypeOfMode(const Boot::GameMode& mode) {
    return {[sceneName = std::string(mode.SceneName)](Scope& scope) {
                scope.Bind<Boot::SceneService<ComingSoonSceneProvider>, SceneService>(sceneName);
                scope.Bind<ComingSoonStateMachine>(&scope);
            },
            [place = mode.Machine](Scope& scope) {
                scope.Get<SceneService>().GameSceneComponentsProvider();
                auto& machine = scope.Get<ComingSoonStateMachine>();
                (scope.Get<Boot::IGameModesService>().*place)() = machine;
                machine.ConfirmInitialization();
            }};
}

}

void AddComingSoonModes() {
    ComponentTypes::Add<ComingSoonSceneProvider>();
    for (const Boot::GameMode& mode : Boot::AllGameModes())
        Boot::SceneTypes::Add(mode.SceneName, TypeOfMode(mode));
}

}
