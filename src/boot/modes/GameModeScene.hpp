#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/modes/GameModes.hpp"
#include "boot/modes/SceneService.hpp"
#include "boot/modes/SceneTypes.hpp"
#include "engine/templates/ComponentTypes.hpp"

namespace Boot {

// Makes a game mode known before the game starts: its scene, whose root carries the Provider, its services,
// and its machine, which is made with the scene's scope.
//     AddGameMode<PicnicStateMachine, PicnicSceneProvider>(
//         {.LoadState = Foundation::AddOwnName<GlobalState>("LoadPicnicState"), .SceneName =
//         "PicnicGameScene"}, InstallPicnicMode);
template <class Machine, class Provider>
void AddGameMode(GameMode mode, void (*installServices)(engine::Scope& scope) = [](engine::Scope&) {}) {
    engine::ComponentTypes::Add<Provider>();
    SceneTypes::Add(mode.SceneName,
                    {[sceneName = mode.SceneName, installServices](engine::Scope& scope) {
                         scope.Bind<SceneService<Provider>, ISceneService<Provider>>(sceneName);
                         scope.Bind<Machine>(&scope);
                         installServices(scope);
                     },
                     [loadState = mode.LoadState](engine::Scope& scope) {
                         auto& machine = scope.Get<Machine>();
                         scope.Get<IGameModesService>().Of(loadState) = machine;
                         if constexpr (requires { machine.Initialize(); })
                             machine.Initialize(); // confirms it when it is ready
                         else
                             machine.ConfirmInitialization();
                     }});
    mode.Machine = &typeid(Machine);
    GameModes::Add(std::move(mode));
}

}
