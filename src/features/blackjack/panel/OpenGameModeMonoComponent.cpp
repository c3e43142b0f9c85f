#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"

#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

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

// The battle has a cover of its own, which it takes away itself.
Task<> OpenGameModeMonoComponent::Cover() {
    if (ContentType != GlobalEvents::ContentType::Battler)
        co_return co_await _loadingScreen->FastShow();
    const auto cover = co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(
        Global::PanelName::AutoBattleLoadingPanel);
    const auto animations = cover->GetPanel()->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>();
    co_await While([animations] { return animations && animations->IsPlaying(); });
}

Task<> OpenGameModeMonoComponent::Open(GlobalState loadState) {
    co_await Cover();
    _panelService->HidePanelForce(Global::PanelName::CommonPanel);
    _gameStateMachine->EnterState(loadState);
}

}
