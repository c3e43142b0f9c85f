#include "features/kingdom/build/BuildMetaGameLoopState.hpp"

#include "engine/ui/LastTap.hpp"
#include "features/kingdom/build/BuildMetaBiomeDoneState.hpp"
#include "features/kingdom/build/BuildMetaTargetElementViewMonoComponent.hpp"
#include "features/shop/ShopTables.hpp"
#include "features/shop/panel/ShopPanelPresenter.hpp"

namespace Features::Kingdom {

using namespace engine;
using Boot::GlobalState;
using Global::PanelName;

Task<> BuildMetaGameLoopState::Enter(CancellationToken token) {
    _scenarioPool->Start();
    _subscriptions +=
        PanelPresenter().Panel()->HomeButton->Clicked.Subscribe([this, token] { GoHome(token); });
    _subscriptions += _upgradeStorage->CurrentUpgradesCount().OnValueChanged([this, token](int) {
        ShowChanges();
        CheckAllBuildingsMaxLevel(token);
    });
    _subscriptions += _advancementEventService->OnCardClaimed().Subscribe(
        [this, token](const auto&) { CheckCards(token); });
    for (const auto& [index, model] : _runtimeService->ElementModels) {
        _subscriptions +=
            model.TargetElement->Button->Clicked.Subscribe([this, model] { ProcessClick(model); });
        const auto view =
            model.TargetElement->ResolveMonoComponent<BuildMetaTargetElementViewMonoComponent>();
        _subscriptions += _payment->CoinsUnderway().OnValueChanged(
            [view](std::int64_t coins) { view->ShowCoinsUnderway(coins); });
        view->ShowCoinsUnderway(_payment->CoinsUnderway());
        if (_upgradeScenario->IsPaying(index)) // since his last visit
            Build(model);
    }
    ShowChanges();
    if (_gameSimulator->IsSimulation())
        Simulate(token);
    // What he has turned his back on the last time.
    CheckCards(token);
    CheckAllBuildingsMaxLevel(token);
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
    const double now = FrameLoop::Current().RealTime();
    if (CanPayFor(building)) {
        _lastStep = {model.Index, now};
        Build(model);
    } else if (_lastStep.Building != model.Index || now - _lastStep.At > 2) // a second tap means that step
        _scenarioPool->AddForcedTask([this, model] { return OfferMoney(model); },
                                     ForcedTaskType::NotEnoughMoney);
}

void BuildMetaGameLoopState::Build(const BuildMetaElementModel& model) {
    _scenarioPool->Add([this, model] { return _upgradeScenario->Play(model); }, model.Index);
}

void BuildMetaGameLoopState::ShowChanges() {
    for (const BiomeElementUpgradeData& building : _upgradeStorage->Data().ElementUpgradeData) {
        const auto model = _runtimeService->ElementModels.find(building.Index);
        if (model != _runtimeService->ElementModels.end() && !_scenarioPool->IsWorkingOn(building.Index))
            _upgradeScenario->ShowChange(model->second);
    }
}

bool BuildMetaGameLoopState::CanPayFor(const BiomeElementUpgradeData& building) const {
    return !building.IsFinished() && _payment->CoinsLeft() >= building.PriceForNextStep();
}

Task<> BuildMetaGameLoopState::OfferMoney(BuildMetaElementModel model) {
    const BiomeElementUpgradeData& building = _upgradeStorage->Data().Building(model.Index);
    if (CanPayFor(building))
        co_return; // a card has brought it meanwhile
    const bool hasPlayed = _tutorialService->GetTutorialStage(Presentation::StageId::BlackJack).IsCompleted;
    if (!hasPlayed || !_gameConfigProvider->GameConfigData().ShopEnable)
        co_return;
    const std::int64_t missing = building.PriceForNextStep() - _wallet->Money.Balance.Value();
    if (missing <= SmallOffer())
        co_return co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(
            PanelName::BuildMetaMoneyForProductPanel);
    const Task<> visit = _singlePanelScenarioService->OpenPanelWithoutInputCheck(PanelName::ShopPanel);
    _panelService->GetPanelPresenter<Shop::ShopPanelPresenter>(PanelName::ShopPanel)
        .SetupScrollPositionNormalizeValue(0, visit); // to the coins
    co_await visit;
}

std::int64_t BuildMetaGameLoopState::SmallOffer() const {
    using Amounts = Shop::CustomProductRewardsByBiomeContainer;
    return Balance::TableOf<Amounts>(*_globalBalanceService, Amounts::BuildMetaMoney)
        .AmountIn(_biomeService->GetCurrentKingdomLevel());
}

void BuildMetaGameLoopState::CheckAllBuildingsMaxLevel(const CancellationToken& token) {
    if (!_upgradeStorage->AllMaxLevel() || _biomeService->OnLastBiome())
        return;
    _panelService->GetPanelPresenter(PanelName::CommonPanel).SetInput(false); // all ways lead on now
    _scenarioPool->AddForcedTask([this, token] { return EndBiome(token); }, ForcedTaskType::EndBiome);
}

Task<> BuildMetaGameLoopState::EndBiome(CancellationToken token) {
    co_await WaitUntilQuiet(std::move(token));
    this->StateMachine().EnterState<BuildMetaBiomeDoneState>();
}

void BuildMetaGameLoopState::CheckCards(const CancellationToken& token) {
    if (!_advancementService->UnseenCards().empty())
        _scenarioPool->AddForcedTask([this, token] { return ShowCards(token); },
                                     ForcedTaskType::KingdomAdvancement);
}

Task<> BuildMetaGameLoopState::ShowCards(CancellationToken token) {
    co_await WaitUntilQuiet(std::move(token));
    co_await _advancementScenario->Play();
}

Task<> BuildMetaGameLoopState::WaitUntilQuiet(CancellationToken token) {
    co_await PanelPresenter().Opening().Under(token);
    co_await While([this] { return IsWindowOpen(); }, token);
}

bool BuildMetaGameLoopState::IsWindowOpen() const {
    return _panelService->AnyPanelOpenedIn(Global::PanelLocation::PopUp) ||
           _giveoutRewardsService->GiveoutInProgress();
}

Task<> BuildMetaGameLoopState::GoHome(CancellationToken token) {
    const bool isWanted = co_await LastTap::Current().Wait([this] { return !_scenarioPool->IsWorking(); },
                                                           LastTap::AsLongAsItTakes);
    // His builders may have finished the kingdom, which leads elsewhere.
    if (isWanted && !token.IsCancelled())
        LeaveForTable();
}

Task<> BuildMetaGameLoopState::LeaveForTable() {
    _subscriptions.Clear();
    _giveoutRewardsService->GiveRewardsWithoutWindow();
    const auto clouds = co_await _loadingScreen->Cover();
    co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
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
    co_await Until([this] { return !_scenarioPool->IsWorking() && !IsWindowOpen(); }, token);
    LeaveForTable();
}

}
