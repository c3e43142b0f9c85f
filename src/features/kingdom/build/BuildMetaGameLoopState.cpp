#include "features/kingdom/build/BuildMetaGameLoopState.hpp"

#include "features/kingdom/build/BuildMetaResolveRewardsState.hpp"

namespace Features::Kingdom {

using namespace engine;
using Boot::GlobalState;
using Global::PanelName;

Task<> BuildMetaGameLoopState::Enter(CancellationToken token) {
    _scenarioPool->Start();
    _subscriptions += PanelPresenter().Panel()->HomeButton->Clicked.Subscribe([this] { MoveOut(); });
    _subscriptions +=
        _upgradeStorage->CurrentUpgradesCount().OnValueChanged([this](int) { CheckAllBuildingsMaxLevel(); });
    _subscriptions += _advancementEventService->OnCardClaimed().Subscribe([this](const auto& card) {
        _scenarioPool->AddForcedTask([this, card] { return _advancementScenario->Play(card); },
                                     ForcedTaskType::KingdomAdvancement);
    });
    for (const auto& [index, model] : _runtimeService->ElementModels)
        _subscriptions +=
            model.TargetElement->Button->Clicked.Subscribe([this, model] { ProcessClick(model); });
    if (_gameSimulator->IsSimulation())
        Simulate(token);
    return {};
}

Task<> BuildMetaGameLoopState::Exit(CancellationToken) {
    _scenarioPool->Stop();
    _subscriptions.Clear();
    return {};
}

BuildMetaGamePanelPresenter& BuildMetaGameLoopState::PanelPresenter() const {
    return _panelService->GetPanelPresenter<BuildMetaGamePanelPresenter>(PanelName::BuildMetaGamePanel);
}

void BuildMetaGameLoopState::ProcessClick(const BuildMetaElementModel& model) {
    const BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(model.Index);
    if (building.IsFinished())
        return;
    if (CanPayFor(building))
        _scenarioPool->Add([this, model] { return _upgradeScenario->Play(model); }, model.Index);
    else
        _scenarioPool->AddForcedTask([this] { return OfferMoney(); }, ForcedTaskType::NotEnoughMoney);
}

bool BuildMetaGameLoopState::CanPayFor(const BiomeElementUpgradeData& building) const {
    return !building.IsFinished() && _wallet->Money.Balance >= building.PriceForNextStep();
}

Task<> BuildMetaGameLoopState::OfferMoney() {
    const bool hasPlayed = _tutorialService->GetTutorialStage(Presentation::StageId::BlackJack).IsCompleted;
    if (hasPlayed && _gameConfigProvider->GameConfigData().ShopEnable)
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(
            PanelName::BuildMetaMoneyForProductPanel);
}

void BuildMetaGameLoopState::CheckAllBuildingsMaxLevel() {
    if (_upgradeStorage->AllMaxLevel() && !_biomeService->OnLastBiome())
        _scenarioPool->AddForcedTask([this] { return EndBiome(); }, ForcedTaskType::EndBiome);
}

Task<> BuildMetaGameLoopState::EndBiome() {
    this->StateMachine().EnterState<BuildMetaResolveRewardsState>();
    return {};
}

void BuildMetaGameLoopState::MoveOut() {
    if (_scenarioPool->IsWorking())
        return;
    _subscriptions.Clear();
    _giveoutRewardsService->GiveRewardsWithoutWindow();
    LeaveForTable();
}

Task<> BuildMetaGameLoopState::LeaveForTable() {
    co_await _loadingScreen->FastShow();
    co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
    _loadingScreen->FastHide();
}

bool BuildMetaGameLoopState::CanSimulate() const {
    return std::ranges::any_of(_upgradeStorage->Data().ElementUpgradeData,
                               [this](const auto& building) { return CanPayFor(building); });
}

Task<> BuildMetaGameLoopState::Simulate(CancellationToken token) {
    int upgrades = -1; // a payment that is refused again and again ends the visit
    while (CanSimulate() && std::exchange(upgrades, _upgradeStorage->CurrentUpgradesCount().Value()) !=
                                _upgradeStorage->CurrentUpgradesCount().Value())
        for (const auto& [index, model] : std::map(_runtimeService->ElementModels)) {
            if (CanPayFor(_upgradeStorage->Data().Building(index)))
                ProcessClick(model);
            co_await While([this] { return _scenarioPool->IsWorking(); }, token);
        }
    co_await Frames(10, token);
    MoveOut();
}

}
