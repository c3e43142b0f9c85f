#include "features/blackjack/panel/OpenGameModeMonoComponent.hpp"

#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"
#include "ui/panels/PanelAnimationsMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<bool> OpenGameModeMonoComponent::OnClick() {
    const Boot::GameMode* mode = Boot::GameModes::Find(ContentType);
    if (!mode) {
        Log::Gameplay::Error("Cant find State for {}", NameOf(ContentType));
        co_return false;
    }
    if (!co_await _tapGuard->LetsPanelsOpen() || !IsRunning() || !std::exchange(_isArmed, false))
        co_return false;
    Open(*mode);
    co_return true;
}

Task<> OpenGameModeMonoComponent::Cover(std::optional<Global::PanelName> own) {
    if (!own)
        co_return co_await _loadingScreen->FastShow();
    const auto cover = co_await _panelService->OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(*own);
    const auto animations = cover->GetPanel()->ResolveMonoComponent<Ui::PanelAnimationsMonoComponent>();
    co_await While([animations] { return animations && animations->IsPlaying(); });
}

Task<> OpenGameModeMonoComponent::Open(Boot::GameMode mode) {
    co_await Cover(mode.Cover);
    _panelService->HidePanelForce(Global::PanelName::CommonPanel);
    _gameStateMachine->EnterState(mode.LoadState);
}

}
