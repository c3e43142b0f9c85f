#pragma once

#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Boot {

class GameModeStateMachine;

// Where the game modes are found. Each mode puts its machine here when its scene is loaded, and the place
// reads as none again when the scene is gone:
//     _gameModesService->BlackJack()->Resolve<IDeckLevelsService>()
class IGameModesService {
public:
    using Place = engine::Ref<GameModeStateMachine>;

    virtual ~IGameModesService() = default;
    virtual Place& BlackJack() = 0;
    virtual Place& ObserveMeta() = 0;
    virtual Place& MoveMeta() = 0;
    virtual Place& BuildMeta() = 0;
    virtual Place& BiomeAttack() = 0;
    virtual Place& DuckHunt() = 0;
    virtual Place& GatesRobbery() = 0;
    virtual Place& MiniSlot() = 0;
    virtual Place& Excavation() = 0;
    virtual Place& Plinko() = 0;
    virtual Place& AutoBattle() = 0;
    // Carries the scene's name, each time when a mode has been loaded and is ready.
    virtual engine::Event<const std::string&>& OnGameSceneInitialized() = 0;
    // Until the machine is there and ready; a cancelled token ends the wait as cancelled:
    //     co_await _gameModesService->WaitForInitializationOf(&IGameModesService::BlackJack, token);
    virtual engine::Task<> WaitForInitializationOf(Place& (IGameModesService::*mode)(),
                                                   engine::CancellationToken token) = 0;
};

}
