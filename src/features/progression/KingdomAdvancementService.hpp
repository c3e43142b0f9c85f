/*
 * Holds the state between a claim and its panel: copies of the cards not shown yet, and the
 * subscriptions that fill them. Initialize starts the listening, LoadAssets adds the panels under
 * the same subscriptions, and Dispose ends both together. Bonuses are queued and paid through one
 * id, so both steps must take it from BonusOf.
 */
#pragma once

#include "engine/config/Config.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "features/progression/advancement/KingdomAdvancementConfiguration.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Progression {

// Lets every change of the player's crowns unlock cards, and pays and shows them.
class KingdomAdvancementService final : public engine::Object,
                                        public IKingdomAdvancementService,
                                        public engine::IDisposable {
public:
    engine::Task<> LoadAssets(engine::CancellationToken cts) override;
    // A view of the live list, which grows with claims and shrinks in CardReceived; copy what must
    // last across either.
    const std::vector<KingdomAdvancementCardData>& UnseenCards() const override { return _unseenCards; }
    // The card comes by value because it may be an element of UnseenCards, which this call erases
    // before it uses the card again.
    engine::Task<> CardReceived(KingdomAdvancementCardData cardData,
                                std::optional<engine::Vector3> crownFrom) override;
    void Initialize() override;
    void Dispose() override { _subscriptions.Clear(); }

private:
    std::string BonusOf(const KingdomAdvancementCardData& card) const;
    // Saved before the claim, so that the bonus reaches the player whatever happens to the game.
    void QueueBonus(const KingdomAdvancementCardData& card);

    std::vector<KingdomAdvancementCardData> _unseenCards;
    // The handlers capture this, so they must be cleared before the service goes.
    engine::Subscriptions _subscriptions;
    engine::Config<KingdomAdvancementConfiguration> _configuration;
    engine::Inject<engine::Scope> _container;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
    engine::Inject<IKingdomAdvancementEventService> _eventService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
