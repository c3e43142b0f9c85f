#include "boot/flow/GameStateMachine.hpp"

#include "boot/flow/BootstrapState.hpp"
#include "boot/flow/EndInitializationState.hpp"
#include "boot/flow/LoadBlackJackState.hpp"
#include "boot/flow/LoadBuildMetaTutorialState.hpp"
#include "boot/flow/LoadDefaultState.hpp"
#include "boot/flow/LoadGameModeState.hpp"
#include "boot/flow/LoadGameModesSceneState.hpp"
#include "boot/flow/LoadLostWallets.hpp"
#include "boot/flow/LoadSavesState.hpp"
#include "boot/flow/LoadScenariosForBlackJackState.hpp"
#include "boot/flow/ResolveTutorialState.hpp"
#include "boot/flow/WarmUpFeaturesState.hpp"
#include "boot/flow/WarmupShopState.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;

template <GlobalState... States>
void GameStateMachine::AddGameModes() {
    (Add<LoadGameModeState<States>>(States), ...);
}

GameStateMachine::GameStateMachine(Scope* container) : InjectedStateMachine(*container) {
    Add<BootstrapState>(GlobalState::BootstrapState);
    Add<WarmUpFeaturesState>(GlobalState::WarmUpFeaturesState);
    Add<WarmupShopState>(GlobalState::WarmupShopState);
    Add<LoadSavesState>(GlobalState::LoadSavesState);
    Add<LoadLostWallets>(GlobalState::LoadLostWallets);
    Add<LoadScenariosForBlackJackState>(GlobalState::LoadScenariosForBlackJackState);
    Add<LoadGameModesSceneState>(GlobalState::LoadGameModesSceneState);
    Add<EndInitializationState>(GlobalState::EndInitializationState);
    Add<LoadDefaultState>(GlobalState::LoadDefaultState);
    Add<LoadBlackJackState>(GlobalState::LoadBlackJackState);
    Add<LoadBuildMetaState>(GlobalState::LoadBuildMetaState);
    AddGameModes<GlobalState::LoadMoveMetaState, GlobalState::LoadObserveMetaState,
                 GlobalState::LoadBiomeAttack, GlobalState::LoadGatesRobberyState,
                 GlobalState::LoadExcavationState, GlobalState::LoadDuckHuntPartyState,
                 GlobalState::LoadMiniSlotState, GlobalState::LoadPlinkoState,
                 GlobalState::LoadAutoBattleState>();
    Add<ResolveTutorialState>(GlobalState::ResolveTutorialState);
    Add<LoadBuildMetaTutorialState>(GlobalState::LoadBuildMetaTutorialState);
}

Task<> GameStateMachine::EnterState(GlobalState state) {
    return EnterState(
        std::ranges::find(_names, state, &std::pair<GlobalState, Foundation::StateType>::first)->second);
}

std::optional<GlobalState> GameStateMachine::CurrentState() const {
    for (const auto& [name, type] : _names)
        if (ActiveState() == type.Type)
            return name;
    return {};
}

}
