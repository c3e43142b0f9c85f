#include "tools/simulator/GameSimulatorService.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/competitions/ITournamentService.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "features/eventbar/IEventBarService.hpp"
#include "features/eventbar/IEventPointsBar.hpp"
#include "features/progression/IAchievementsService.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"
#include "tools/api/SimulationBuildingBuyData.hpp"
#include "tools/api/SimulationGameEventData.hpp"
#include "tools/api/SimulationSettingsData.hpp"
#include "ui/panels/PanelExtensions.hpp"

namespace Tools {

using namespace engine;
using Features::BlackJack::IBlackJackGameService;
using Foundation::MetaDataCreator;
using Rewards::Account;

namespace {

Foundation::MetaData Reason(std::int64_t amount) {
    return MetaDataCreator::Create("Game Simulator Set", std::to_string(amount));
}

}

GameSimulatorService::GameSimulatorService()
    : _pace(
          _isSimulation.OnValueChanged([](bool isSimulation) { Pace::Current().SetInstant(isSimulation); })) {
}

Task<> GameSimulatorService::Simulate() {
    if (!Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        throw std::logic_error(
            "A simulation overwrites the player's progress, so only testers can start one");
    if (!_simulation.IsFinished())
        throw std::logic_error("A simulation is running already");
    _cts = CancellationSource::Linked({_container->Token()});
    _simulation = PlayRuns();
    co_await Ended(_simulation);
    _logData.reset();
    _isSimulation.SetValue(false); // or the game would play on by itself
    _simulation.Result();
}

// Hands are dealt there alone; a new player begins on his building site.
Task<> GameSimulatorService::ComeToTheTable() {
    using Boot::GlobalState;
    if (_gameStateMachine->CurrentState() != GlobalState::LoadBlackJackState)
        co_await _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
    Ui::PanelExtensions::CloseWindows(*_panelService); // no hand is dealt behind one
}

Task<> GameSimulatorService::PlayRuns() {
    co_await ComeToTheTable();
    for (int run = 0; run < _config->SimulationsCount && !_cts.IsCancelled(); ++run)
        co_await PlayRun(run);
}

Task<> GameSimulatorService::PlayRun(int run) {
    if (!_config->KeepsProgress) {
        co_await PrepareSimulation();
        co_await SetStartWallet();
        co_await ChooseBetAndCards();
    }
    if (_cts.IsCancelled())
        co_return;
    BeginLog();
    _isSimulation.SetValue(true);
    if (SetsUpEvents())
        co_await StartEvents();
    co_await While([this] { return _isSimulation.Value(); });
    CreateLog(run);
}

void GameSimulatorService::BeginLog() {
    _simulationSummary = std::make_shared<SimulationSummaryData>();
    _simulationSummary->Description = "Simulation Summary";
    _logData.emplace();
    _initialConfig = CreateSimulationSettingsDataFromConfig();
}

Task<> GameSimulatorService::PrepareSimulation() {
    if (_tournamentService) // another kingdom may have none, and its points would wait for the next run
        co_await _tournamentService->ForceReset();
    _biomeReload = co_await _biomeService->SetupNewBiome(_config->StartBiomeNumber, _cts.Token());
    co_await _kingdomAdvancementDataService->ForceReset();
    if (auto* events = _globalEventsService.Find(); events && !_biomeReload)
        co_await events->ForceCancel();
    if (_config->StartBiomeNumber == 1)
        co_await ResetFirstKingdom();
}

Task<> GameSimulatorService::ResetFirstKingdom() {
    co_await _biomeService->CreateNewSaveForMeta();
    co_await _gameModesService->BlackJack()->Resolve<IBlackJackGameService>()->ForceResetToPreparedDeck();
}

Task<> GameSimulatorService::SetStartWallet() {
    co_await SetAccount(_wallet->Crown, _config->StartCrowns);
    // What waits from before, and for the cards that these crowns reach, belongs to no run.
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow();
    co_await SetAccount(_wallet->Money, _config->StartMoney);
    co_await SetEnergy();
    co_await SetAccount(_wallet->Lucky, _config->StartLuckyPoints);
    co_await SetPlinkoBalls();
    co_await SetAccount(_wallet->Shields, _config->StartShields);
}

Task<> GameSimulatorService::SetEnergy() {
    return _energyService->Set(_config->StartEnergy, Reason(_config->StartEnergy));
}

Task<> GameSimulatorService::SetAccount(Account& account, std::int64_t amount) {
    return account.Set(amount, Reason(amount));
}

Task<> GameSimulatorService::SetPlinkoBalls() {
    const Share<Account> balls = _container->Create<Account>(Rewards::Wallet::EventCurrency);
    co_await balls->Initialize();
    co_await SetAccount(*balls, _config->StartPlinko);
}

Task<> GameSimulatorService::ChooseBetAndCards() {
    _nextDeckStorage->SetBetForSimulator(std::max(_config->StartBet, 1));
    return _kingdomAdvancementDataService->CheckCardsToOpen(_wallet->Crown.Balance.Value());
}

Task<> GameSimulatorService::StartEvents() {
    if (auto* events = _globalEventsService.Find(); events && !_biomeReload)
        co_await events->Initialize();
    co_await SetupEventPoints();
}

Task<> GameSimulatorService::SetupEventPoints() {
    if (!SetsUpEvents() || !_eventBarService)
        co_return;
    // All in one moment: the table would pay in between what the points cover.
    _eventBarRewardsService->ResetIndex();
    Task<> saved = _eventBarService->SetHearthPoints(_config->StartEventProgressPoints);
    while (_eventBarRewardsService->CanGetReward())
        saved = _eventBarRewardsService->IncrementIndex();
    co_await saved;
    const auto screen = _panelService->GetPanel(Global::PanelName::BlackjackGamePanel);
    if (auto* bar = screen ? screen->GetInChildren<Features::EventBar::IEventPointsBar>() : nullptr)
        bar->Initialize();
}

void GameSimulatorService::CreateLog(int run) {
    _logData->Write({_initialConfig, CreateSimulationSettingsCurrentState(), _simulationSummary},
                    SimulationLogName(run, Foundation::CurrentTime::Now()));
    _logData.reset();
}

std::shared_ptr<SimulationSettingsData> GameSimulatorService::CreateSimulationSettingsDataFromConfig() const {
    auto data = std::make_shared<SimulationSettingsData>();
    data->Description = "Initial Config";
    data->LuckyPoints = _config->StartLuckyPoints;
    data->Energy = _config->StartEnergy;
    data->Money = _config->StartMoney;
    data->Bet = _config->StartBet;
    data->Plinko = _config->StartPlinko;
    data->Biome = _config->StartBiomeNumber;
    data->Shields = _config->StartShields;
    data->Crowns = _config->StartCrowns;
    data->TournamentPoints = _config->StartTournamentPoints;
    WriteStrategies(*data);
    return data;
}

std::shared_ptr<SimulationSettingsData> GameSimulatorService::CreateSimulationSettingsCurrentState() const {
    auto data = std::make_shared<SimulationSettingsData>();
    data->Description = "Current State";
    data->LuckyPoints = _wallet->Lucky.Balance;
    data->Energy = _energyService->Energy();
    data->Money = _wallet->Money.Balance;
    data->Bet = _nextDeckStorage->GetMultiplierData().RewardMultiplier;
    if (const Account* balls = _wallet->EventAccount())
        data->Plinko = balls->Balance.Value();
    data->Biome = _biomeService->GetCurrentKingdomLevel();
    data->Shields = _wallet->Shields.Balance;
    data->Crowns = _wallet->Crown.Balance;
    data->TournamentPoints = _tournamentService ? _tournamentService->GetCurrentPointsCount() : 0;
    WriteStrategies(*data);
    return data;
}

void GameSimulatorService::WriteStrategies(SimulationSettingsData& data) const {
    data.BuildMetaStrategyType = _config->BuildMetaStrategyType;
    data.MiniSlotStrategyType = _config->MiniSlotStrategyType;
    data.PlinkoStrategyType = _config->PlinkoStrategyType;
    data.AchievementsStrategyType = _config->AchievementsStrategyType;
}

void GameSimulatorService::EndSimulation() {
    if (_isSimulation)
        _isSimulation.SetValue(false);
}

void GameSimulatorService::ForceEndSimulation() {
    _cts.Cancel();
    EndSimulation();
}

void GameSimulatorService::AddLog(std::shared_ptr<SimulationLogData> data) {
    if (_logData)
        _logData->Add(*data);
}

void GameSimulatorService::AddBuildingLog(std::shared_ptr<SimulationBuildingBuyData> data) {
    if (_simulationSummary)
        _simulationSummary->MoneySpendForBuilding += data->MoneySpend;
    AddLog(std::move(data));
}

void GameSimulatorService::AddEventPoints(std::shared_ptr<SimulationGameEventData> data, int count) {
    if (_simulationSummary)
        _simulationSummary->EventPointsCollected += count;
    AddLog(std::move(data));
}

bool GameSimulatorService::NeedToGoBuildMeta(BuildMetaStrategyType strategy) const {
    if (!_isSimulation || strategy != _config->BuildMetaStrategyType)
        return false;
    auto* upgrades = _upgradeStorage.Find();
    return upgrades && upgrades->AvailableUpgrades().Value() > 0;
}

bool GameSimulatorService::NeedToGoMiniSlot(MiniSlotStrategyType strategy) const {
    return _isSimulation && strategy == _config->MiniSlotStrategyType && _wallet->FoldCurrency > 0;
}

bool GameSimulatorService::NeedToGoPlinko(PlinkoStrategyType strategy) const {
    const Account* balls = _wallet->EventAccount();
    return _isSimulation && strategy == _config->PlinkoStrategyType && balls && *balls > 0;
}

bool GameSimulatorService::NeedToClaimAchievements(AchievementsStrategyType strategy) const {
    return _isSimulation && strategy == _config->AchievementsStrategyType && _achievementsService &&
           _achievementsService->CanClaimReward();
}

Task<> GameSimulatorService::ClaimAchievements() { return _achievementsService->ForceClaimRewards(); }

void GameSimulatorService::SetupEventService(
    Features::EventBar::IEventBarService& eventBarService,
    Features::EventBar::IEventBarRewardsService& eventBarRewardsService) {
    _eventBarService = eventBarService;
    _eventBarRewardsService = eventBarRewardsService;
    SetupEventPoints();
}

void GameSimulatorService::RemoveEventService() {
    _eventBarService = nullptr;
    _eventBarRewardsService = nullptr;
}

Task<> GameSimulatorService::SetupAchievementsService(
    Features::Progression::IAchievementsService& achievementsService) {
    _achievementsService = achievementsService;
    if (!SetsUpEvents())
        return {};
    Log::Editor::Debug("Force reset");
    achievementsService.ForceReset();
    return achievementsService.ForceSetData(_config->AchievementsStartDay, _config->AchievementsSetup);
}

Task<>
GameSimulatorService::SetupTournamentService(Features::Competitions::ITournamentService* tournamentService) {
    _tournamentService = tournamentService;
    if (SetsUpEvents() && tournamentService)
        co_await tournamentService->ForceSetData(_config->StartTournamentPoints);
}

}
