#pragma once

#include "boot/GlobalState.hpp"
#include "engine/base/Event.hpp"
#include "engine/base/Ref.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Features::BlackJack {
class IBlackJackCustomRewardsScenarioService;
}

namespace Boot {

class GameModeStateMachine;

// Where the game modes are found. Each mode puts its machine here when its scene is loaded, and the place
// reads as none again when the scene is gone:
//     _gameModesService->BlackJack()->Resolve<IDeckLevelsService>()
class IGameModesService {
public:
    using Place = engine::Ref<GameModeStateMachine>;

    virtual ~IGameModesService() = default;
    // The mode that this state of the global flow leads to.
    virtual Place& Of(GlobalState loadState) = 0;
    Place& BlackJack() { return Of(GlobalState::LoadBlackJackState); }
    Place& ObserveMeta() { return Of(GlobalState::LoadObserveMetaState); }
    Place& MoveMeta() { return Of(GlobalState::LoadMoveMetaState); }
    Place& BuildMeta() { return Of(GlobalState::LoadBuildMetaState); }
    Place& BiomeAttack() { return Of(GlobalState::LoadBiomeAttack); }
    Place& DuckHunt() { return Of(GlobalState::LoadDuckHuntPartyState); }
    Place& GatesRobbery() { return Of(GlobalState::LoadGatesRobberyState); }
    Place& MiniSlot() { return Of(GlobalState::LoadMiniSlotState); }
    Place& Excavation() { return Of(GlobalState::LoadExcavationState); }
    Place& Plinko() { return Of(GlobalState::LoadPlinkoState); }
    Place& AutoBattle() { return Of(GlobalState::LoadAutoBattleState); }
    // Carries the scene's name, each time when a mode has been loaded and is ready.
    virtual engine::Event<const std::string&>& OnGameSceneInitialized() = 0;
    // Until the machine is there and ready; a cancelled token ends the wait as cancelled.
    virtual engine::Task<> WaitForInitializationOf(GlobalState loadState,
                                                   engine::CancellationToken token) = 0;
    // Where scenarios wait for a player who comes to the table, as soon as the table stands.
    virtual engine::Task<Features::BlackJack::IBlackJackCustomRewardsScenarioService*>
    WaitForTableScenarios(engine::CancellationToken token) = 0;
};

}
