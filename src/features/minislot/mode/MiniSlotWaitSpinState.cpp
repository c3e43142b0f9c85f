#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

#include "engine/animation/Motions.hpp"
#include "features/minislot/mode/MiniSlotExitBonusGameState.hpp"
#include "features/minislot/mode/MiniSlotExitState.hpp"
#include "features/minislot/mode/MiniSlotSpinState.hpp"
#include "features/minislot/mode/MiniSlotTakeWinState.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::StageId;

Task<> MiniSlotWaitSpinState::Enter(CancellationToken token) {
    if (_gameSimulator->IsSimulation()) {
        _spinService->CanSpin() ? EnterNext<MiniSlotSpinState>(token) : EnterNext<MiniSlotExitState>(token);
        return {};
    }
    if (GoesOnByItself())
        return EnterNext<MiniSlotSpinState>(token);
    if (_autoSpinRunner->IsAutoSpinEnabled())
        _autoSpinRunner->DisableAutoSpin();
    _subscriptions += _autoSpinRunner->SpinWanted.Subscribe([this, token] { OnSpin(token); });
    _subscriptions += Panel().TakeWinButton->Clicked.Subscribe([this, token] { OnTakeWin(token); });
    _subscriptions +=
        Panel().ExitButton->Clicked.Subscribe([this, token] { EnterNext<MiniSlotExitState>(token); });
    _subscriptions += Panel().MultiplySpinButton->Clicked.Subscribe([this] { OnBet(); });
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
        ShowWhatIsMissing();
}

// A win holds its bet. Who takes it can play for the swords that he has left.
void MiniSlotWaitSpinState::ShowWhatIsMissing() {
    Presenter().SetButtonsInput(true); // the swords may have been spent elsewhere meanwhile
    const bool isWinMissing = _spinService->HasPendingWin() && _multiplySpinService->CanRotateLower();
    Component& wanted = isWinMissing ? static_cast<Component&>(*Panel().TakeWinButton) : *Panel().CountSpins;
    _jump.Kill(Killing::Complete);
    _jump = PunchScale(wanted.GetTransform(), Vector3::All(0.3f), 0.3, 3);
    if (!isWinMissing)
        Panel().SwordsBubble->Show();
}

void MiniSlotWaitSpinState::OnBet() {
    PlaySound(AudioClipName::MiniSlotMultiplierButton);
    if (_multiplySpinService->IsHeld())
        return Panel().BetBubble->Show();
    _multiplySpinService->IncrementValue();
    _betNotice->Show(_multiplySpinService->Text(), _multiplySpinService->IsMaxBet(), Panel().BetNotice);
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

}
