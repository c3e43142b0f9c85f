#include "features/autobattle/mode/AutoBattleWaitTurnState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/autobattle/mode/AutoBattleAttackTurnState.hpp"
#include "features/autobattle/mode/AutoBattleExitState.hpp"
#include "presentation/tutorial/HandAnimationMonoComponent.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;

Task<> AutoBattleWaitTurnState::Enter(CancellationToken token) {
    FightPanel().SetExitEnabled(true);
    _subscriptions += FightPanel().Panel()->ExitButton->Clicked.Subscribe(
        [this, token] { EnterNext<AutoBattleExitState>(token); });
    _deckClickController->EnableDeckButton();
    auto& scene = _sceneService->GameSceneComponentsProvider();
    _subscriptions += _deckClickController->SingleClick().Subscribe([this, token] { OnAttackTurn(token); });
    _subscriptions += _deckClickController->LongPress().Subscribe([this, token] { OnAttackTurn(token); });
    _subscriptions += _wallet->FoldCurrency.Balance.OnValueChanged(
        [this](std::int64_t) { _multiplySpinService->UpdateValue(); });
    for (int slot = 0; slot < int(scene.PlayerCardTargets.size()); ++slot)
        _subscriptions +=
            scene.PlayerCardTargets[slot]->Tapped().Subscribe([this, slot] { OnBlockerTapped(slot); });
    TeachBlocker();

    auto& autoRoll = _autoRollService->AutoRollEnabled();
    if (_gameSimulator->IsSimulation())
        Simulate(token);
    else if (autoRoll.Value() && _turnService->CanAttack())
        EnterNext<AutoBattleAttackTurnState>(token);
    else if (autoRoll.Value())
        autoRoll.SetValue(false);
    return {};
}

Task<> AutoBattleWaitTurnState::Exit(CancellationToken) {
    _subscriptions.Clear();
    _deckClickController->DisableDeckButton();
    FightPanel().SetExitEnabled(false);
    if (_hand)
        _hand->Holder().Destroy();
    _hand = nullptr;
    return {};
}

void AutoBattleWaitTurnState::OnAttackTurn(const CancellationToken& token) {
    if (_turnService->CanAttack())
        EnterNext<AutoBattleAttackTurnState>(token);
    else if (_turnService->CanPay())
        PointAtBlocker();
    else {
        _multiplySpinService->UpdateValue();
        _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::AutoBattleShopPanel);
    }
}

void AutoBattleWaitTurnState::OnBlockerTapped(int slot) {
    const AutoBattleBlockerTap tap = _placeHolders->TapToDestroyBlocker(slot);
    if (!tap.IsHit)
        return;
    if (_hand) {
        _hand->Holder().Destroy();
        _hand = nullptr;
        _tutorialService->CompleteTutorial(StageId::AutoBattleAttackBlocker);
    }
    _effects->PlaySound(AudioClipName::AutoBattleBlockerBushTap0);
    auto& place = *_sceneService->GameSceneComponentsProvider().PlayerCardTargets.at(slot);
    place.ShowTap(tap);
    if (tap.IsDestroyed) {
        _effects->PlaySound(AudioClipName::AutoBattleBlockerBushDestruction);
        _effects->Shake(8);
    }
    _effects->GiveReward(tap.Reward, place.Place());
}

void AutoBattleWaitTurnState::TeachBlocker() {
    const bool isTaught = _tutorialService->GetTutorialStage(StageId::AutoBattleAttackBlocker).IsCompleted;
    if (!isTaught && !_saveLoadService->Battle().BlockersIndexes.empty())
        PointAtBlocker();
}

void AutoBattleWaitTurnState::PointAtBlocker() {
    const int slot = _saveLoadService->Battle().BlockersIndexes.front();
    PointAt(_sceneService->GameSceneComponentsProvider().PlayerCardTargets.at(slot)->GetTransform());
}

void AutoBattleWaitTurnState::PointAt(const Transform& place) {
    if (_hand)
        return; // one lesson at a time
    const auto panel = _panelService->GetPanel(Global::PanelName::AutoBattleFightPanel);
    if (!panel)
        return;
    _hand = _tutorialFactory->SpawnHand(panel->Holder());
    _hand->ResolveMonoComponent<HandTransformResolverMonoComponent>()->SetPositionWorld(place);
    _hand->ResolveMonoComponent<HandAnimationMonoComponent>()->Play();
}

void AutoBattleWaitTurnState::Simulate(const CancellationToken& token) {
    for (int slot = 0; slot < DisablePlaceHolderService::SlotCount; ++slot)
        while (_placeHolders->IsBlocked(slot))
            OnBlockerTapped(slot);
    if (_turnService->CanAttack())
        EnterNext<AutoBattleAttackTurnState>(token);
    else
        EnterNext<AutoBattleExitState>(token);
}

}
