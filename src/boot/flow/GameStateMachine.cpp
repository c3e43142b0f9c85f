#include "boot/flow/GameStateMachine.hpp"

#include "boot/flow/BootstrapState.hpp"
#include "boot/flow/EndInitializationState.hpp"
#include "boot/flow/GameModeState.hpp"
#include "boot/flow/LoadBlackJackState.hpp"
#include "boot/flow/LoadBuildMetaTutorialState.hpp"
#include "boot/flow/LoadDefaultState.hpp"
#include "boot/flow/LoadGameModesSceneState.hpp"
#include "boot/flow/LoadLostWallets.hpp"
#include "boot/flow/LoadSavesState.hpp"
#include "boot/flow/LoadScenariosForBlackJackState.hpp"
#include "boot/flow/ResolveTutorialState.hpp"
#include "boot/flow/WarmUpFeaturesState.hpp"
#include "boot/flow/WarmupShopState.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;

// All but the two whose scenes stay loaded.
void GameStateMachine::AddGameModes() {
    for (const auto& [loadState, mode] : GameModes::All())
        if (std::ranges::find(_names, loadState, &std::pair<GlobalState, Foundation::StateType>::first) ==
            _names.end()) {
            KeepState(Container().Create<GameModeState>(loadState));
            _names.emplace_back(loadState, Foundation::StateType{*mode.Machine});
        }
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
    AddGameModes();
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
