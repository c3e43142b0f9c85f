#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/build/BuildMetaKingdomAdvancementScenario.hpp"
#include "features/kingdom/build/BuildMetaScenarioPool.hpp"
#include "features/kingdom/build/BuildMetaUpgradeScenario.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Kingdom {

// The player builds, until he goes home or the kingdom is finished.
class BuildMetaGameLoopState : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    BuildMetaGamePanelPresenter& PanelPresenter() const;
    bool CanPayFor(const BiomeElementUpgradeData& building) const;

    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;

private:
    void ProcessClick(const BuildMetaElementModel& model);
    void Build(const BuildMetaElementModel& model);
    void ShowChanges();
    // Offers coins to a player who has too few, though never to one who has yet to play his first hands.
    // Where the small offer wouldn't pay for the building, it is the shop.
    engine::Task<> OfferMoney(BuildMetaElementModel model);
    std::int64_t SmallOffer() const;
    void CheckAllBuildingsMaxLevel(const engine::CancellationToken& token);
    void CheckCards(const engine::CancellationToken& token);
    // Nothing of it comes before the player has seen his island, nor over a window.
    engine::Task<> WaitUntilQuiet(engine::CancellationToken token);
    engine::Task<> EndBiome(engine::CancellationToken token);
    engine::Task<> ShowCards(engine::CancellationToken token);
    bool IsWindowOpen() const;
    // When nobody builds any more.
    engine::Task<> GoHome(engine::CancellationToken token);
    engine::Task<> LeaveForTable();
    // Buys whatever can be paid, as a player would.
    engine::Task<> Simulate(engine::CancellationToken token);
    bool CanSimulate() const;

    struct {
        int Building = -1;
        double At = 0;
    } _lastStep; // that he has tapped
    engine::Subscriptions _subscriptions;
    engine::Inject<BuildMetaScenarioPool> _scenarioPool;
    engine::Inject<BuildMetaUpgradeScenario> _upgradeScenario;
    engine::Inject<BuildMetaPayment> _payment;
    engine::Inject<BuildMetaKingdomAdvancementScenario> _advancementScenario;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Progression::IKingdomAdvancementEventService> _advancementEventService;
    engine::Inject<Progression::IKingdomAdvancementService> _advancementService;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
