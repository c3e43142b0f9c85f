#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/modes/GameModes.hpp"
#include "boot/modes/SceneService.hpp"
#include "boot/modes/SceneTypes.hpp"
#include "engine/templates/ComponentTypes.hpp"

namespace Boot {

// Makes a game mode known before the game starts: its scene, whose root carries the Provider, its services,
// and its machine, which is made with the scene's scope.
//     AddGameMode<PlinkoStateMachine, PlinkoSceneComponentsProvider>(GlobalState::LoadPlinkoState,
//     InstallPlinko);
template <class Machine, class Provider>
void AddGameMode(GlobalState loadState, void (*installServices)(engine::Scope& scope)) {
    const GameMode& mode = GameModeOf(loadState);
    engine::ComponentTypes::Add<Provider>();
    SceneTypes::Add(mode.SceneName,
                    {[sceneName = mode.SceneName, installServices](engine::Scope& scope) {
                         scope.Bind<SceneService<Provider>, ISceneService<Provider>>(std::string(sceneName));
                         scope.Bind<Machine>(&scope);
                         installServices(scope);
                     },
                     [place = mode.Machine](engine::Scope& scope) {
                         auto& machine = scope.Get<Machine>();
                         (scope.Get<IGameModesService>().*place)() = machine;
                         if constexpr (requires { machine.Initialize(); })
                             machine.Initialize(); // confirms it when it is ready
                         else
                             machine.ConfirmInitialization();
                     }});
}

}
