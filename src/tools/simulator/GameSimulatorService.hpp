#pragma once

#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "engine/config/Config.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/api/SimulationSummaryData.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"
#include "tools/simulator/SimulationLog.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Plays for testers: sets up an account, lets the blackjack mode play hand after hand until the energy is
// gone, and writes what happened to a file, run after run.
class GameSimulatorService final : public engine::Object, public IGameSimulator {
public:
    GameSimulatorService();

    // Overwrites what the player has, so it only starts in a tester's installation.
    engine::Task<> Simulate() override;
    Foundation::NotifiedProperty<bool>& IsSimulation() override { return _isSimulation; }
    void AddLog(std::shared_ptr<SimulationLogData> data) override;
    bool NeedToGoBuildMeta(BuildMetaStrategyType strategy) const override;
    bool NeedToGoMiniSlot(MiniSlotStrategyType strategy) const override;
    bool NeedToGoPlinko(PlinkoStrategyType strategy) const override;
    void EndSimulation() override;
    bool NeedToClaimAchievements(AchievementsStrategyType strategy) const override;
    engine::Task<> ClaimAchievements() override;
    void AddBuildingLog(std::shared_ptr<SimulationBuildingBuyData> data) override;
    std::shared_ptr<SimulationSettingsData> CreateSimulationSettingsCurrentState() const override;
    void ForceEndSimulation() override;
    void AddEventPoints(std::shared_ptr<SimulationGameEventData> data, int count) override;
    void SetupEventService(Features::EventBar::IEventBarService& eventBarService,
                           Features::EventBar::IEventBarRewardsService& eventBarRewardsService) override;
    void RemoveEventService() override;
    engine::Task<>
    SetupAchievementsService(Features::Progression::IAchievementsService& achievementsService) override;
    engine::Task<>
    SetupTournamentService(Features::Competitions::ITournamentService* tournamentService) override;

private:
    engine::Task<> ComeToTheTable();
    engine::Task<> PlayRuns();
    engine::Task<> PlayRun(int run);
    void BeginLog();
    engine::Task<> PrepareSimulation();
    engine::Task<> ResetFirstKingdom();
    engine::Task<> SetStartWallet();
    engine::Task<> SetEnergy();
    engine::Task<> SetAccount(Rewards::Account& account, std::int64_t amount);
    engine::Task<> SetPlinkoBalls();
    engine::Task<> ChooseBetAndCards();
    // Whether what starts now begins as the run is to begin.
    bool SetsUpEvents() const { return _isSimulation && !_config->KeepsProgress; }
    engine::Task<> StartEvents();
    engine::Task<> SetupEventPoints();
    void CreateLog(int run);
    std::shared_ptr<SimulationSettingsData> CreateSimulationSettingsDataFromConfig() const;
    void WriteStrategies(SimulationSettingsData& data) const;

    Foundation::NotifiedProperty<bool> _isSimulation;
    engine::Subscription _pace;
    engine::Config<GameSimulatorConfig> _config;
    engine::CancellationSource _cts;
    engine::Task<> _simulation;
    bool _biomeReload = false;
    std::optional<SimulationLog> _logData; // none between the runs
    std::shared_ptr<SimulationSettingsData> _initialConfig;
    std::shared_ptr<SimulationSummaryData> _simulationSummary;

    engine::Ref<Features::EventBar::IEventBarService> _eventBarService;
    engine::Ref<Features::EventBar::IEventBarRewardsService> _eventBarRewardsService;
    engine::Ref<Features::Progression::IAchievementsService> _achievementsService;
    engine::Ref<Features::Competitions::ITournamentService> _tournamentService;

    engine::Inject<engine::Scope> _container;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Features::BlackJack::IEnergyService> _energyService;
    engine::Inject<Features::BlackJack::INextDeckStorage> _nextDeckStorage;
    engine::Inject<Features::Kingdom::IBiomeService> _biomeService;
    engine::Inject<Features::Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Features::Progression::IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<Features::GlobalEvents::IGlobalEventsService> _globalEventsService;
};

}
