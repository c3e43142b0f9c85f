#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"

#include "engine/reflection/Reflection.hpp"
#include "logging/Log.hpp"

#include <map>

namespace Features::BlackJack {

using namespace engine;
using Boot::GlobalState;

namespace {

const std::map<GlobalEvents::ContentType, GlobalState> loadStates{
    {GlobalEvents::ContentType::Plinko, GlobalState::LoadPlinkoState},
    {GlobalEvents::ContentType::MiniSlot, GlobalState::LoadMiniSlotState},
    {GlobalEvents::ContentType::Battler, GlobalState::LoadAutoBattleState},
};

}

bool OpenGameModeMonoComponent::OnClick() {
    const auto loadState = loadStates.find(ContentType);
    if (loadState == loadStates.end()) {
        Log::Gameplay::Error("Cant find State for {}", NameOf(ContentType));
        return false;
    }
    if (!_isArmed || !_tapGuard->LetsPanelsOpen())
        return false;
    _isArmed = false;
    Open(loadState->second);
    return true;
}

Task<> OpenGameModeMonoComponent::Open(GlobalState loadState) {
    co_await _loadingScreen->FastShow();
    _panelService->HidePanelForce(Global::PanelName::CommonPanel);
    _gameStateMachine->EnterState(loadState);
}

}
