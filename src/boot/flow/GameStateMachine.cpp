#include "boot/flow/GameStateMachine.hpp"

#include "boot/flow/BootstrapState.hpp"
#include "boot/flow/LoadBlackJackState.hpp"
#include "boot/flow/PostBootStates.hpp"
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

bool BlackJackTapGuard::LetsPanelsOpen() {
    if (_gameStateMachine->CurrentState() != GlobalState::LoadBlackJackState ||
        !_gameModesService->BlackJack())
        return true;
    auto* input = _gameModesService->BlackJack()->Resolve<Features::BlackJack::IBlackJackInputToUIService>();
    if (!input || input->CanInput())
        return true;
    input->ClickAttempt();
    return false;
}

}
