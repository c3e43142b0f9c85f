#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

#include "engine/animation/Motions.hpp"
#include "features/minislot/mode/MiniSlotBonusGameStates.hpp"
#include "features/minislot/mode/MiniSlotExitState.hpp"
#include "features/minislot/mode/MiniSlotSpinState.hpp"
#include "logging/Log.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"
#include "ui/loading/BlackScreenPanel.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::StageId;

Task<> MiniSlotResolveWaitForSpinState::Enter(CancellationToken token) {
    if (!IsTaught(StageId::MiniSlotCore))
        co_await EnterNext<MiniSlotTutorialWaitForSpinState>(token);
    else if (IsTaught(StageId::MiniSlotTakeWin) || _spinService->CanSpin() || !_spinService->HasPendingWin())
        co_await EnterNext<MiniSlotWaitSpinState>(token);
    else
        co_await EnterNext<MiniSlotTutorialTakeWinState>(token);
}

Task<> MiniSlotWaitSpinState::Enter(CancellationToken token) {
    if (_gameSimulator->IsSimulation()) {
        _spinService->CanSpin() ? EnterNext<MiniSlotSpinState>(token) : EnterNext<MiniSlotExitState>(token);
        return {};
    }
    if (GoesOnByItself())
        return EnterNext<MiniSlotSpinState>(token);
    if (_autoSpinRunner->IsAutoSpinEnabled())
        _autoSpinRunner->DisableAutoSpin();
    _subscriptions += _autoSpinRunner->Enabled.Subscribe([this, token] { OnSpin(token); });
    _subscriptions += Panel().SpinButton->PointerDown.Subscribe([this, token] { OnSpin(token); });
    _subscriptions += Panel().TakeWinButton->Clicked.Subscribe([this, token] { OnTakeWin(token); });
    _subscriptions +=
        Panel().ExitButton->Clicked.Subscribe([this, token] { EnterNext<MiniSlotExitState>(token); });
    _subscriptions += Panel().MultiplySpinButton->Clicked.Subscribe([this] {
        PlaySound(AudioClipName::MiniSlotMultiplierButton);
        _multiplySpinService->IncrementValue();
    });
    Presenter().SetButtonsInput(true);
    return {};
}

Task<> MiniSlotWaitSpinState::Exit(CancellationToken) {
    _subscriptions.Clear();
    Presenter().SetButtonsInput(false);
    if (_hand)
        _hand->Holder().Destroy();
    _hand = nullptr;
    return {};
}

void MiniSlotWaitSpinState::OnSpin(const CancellationToken& token) {
    PlaySound(AudioClipName::MiniSlotSpinButton);
    if (_spinService->CanSpin())
        EnterNext<MiniSlotSpinState>(token);
    else
        PunchScale(Panel().CountSpins->GetTransform(), Vector3::All(0.3f), 0.3, 3); // what is missing
}

void MiniSlotWaitSpinState::OnTakeWin(const CancellationToken& token) {
    if (!_spinService->HasPendingWin())
        return;
    PlaySound(AudioClipName::MiniSlotTakeWinButton);
    const bool wasBonusGame = Record().IsBonusGame;
    _spinService->TakeWin();
    wasBonusGame ? EnterNext<MiniSlotExitBonusGameState>(token) : EnterNext<MiniSlotTakeWinState>(token);
}

void MiniSlotWaitSpinState::PointAt(const Transform& place, SceneObject& root) {
    _hand = _tutorialFactory->SpawnHand(root);
    _hand->ResolveMonoComponent<Presentation::HandTransformResolverMonoComponent>()->SetPositionWorld(place);
    _hand->ResolveMonoComponent<Presentation::HandAnimationMonoComponent>()->Play();
}

void MiniSlotWaitSpinState::Teach(StageId stage) {
    _tutorialService->CompleteTutorial(stage);
    if (_hand)
        _hand->Holder().Destroy();
}

Task<> MiniSlotTutorialWaitForSpinState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter MiniSlot WaitForSpin");
    // Before the spin's own handler, which leaves this state.
    _subscriptions += Panel().SpinButton->PointerDown.Subscribe([this] { Teach(StageId::MiniSlotCore); });
    PointAt(Panel().SpinButton->GetTransform(), Panel().Holder());
    return MiniSlotWaitSpinState::Enter(std::move(token));
}

Task<> MiniSlotTutorialTakeWinState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter MiniSlot TakeWin");
    _subscriptions += Panel().TakeWinButton->Clicked.Subscribe([this] { Teach(StageId::MiniSlotTakeWin); });
    co_await MiniSlotWaitSpinState::Enter(token);
    const auto dark = co_await _panelService->OpenPanelWithPresenter<Ui::BlackScreenPanelPresenter>(
        Global::PanelName::BlackScreenPanel);
    if (token.IsCancelled())
        co_return;
    SceneObject& button = Panel().TakeWinButton->Holder();
    _liftedButton.emplace(button, dark->Panel()->Holder());
    PointAt(button.GetTransform(), dark->Panel()->Holder());
}

Task<> MiniSlotTutorialTakeWinState::Exit(CancellationToken token) {
    _liftedButton.reset();
    _panelService->HidePanelWithAnimation(Global::PanelName::BlackScreenPanel);
    return MiniSlotWaitSpinState::Exit(std::move(token));
}

}
