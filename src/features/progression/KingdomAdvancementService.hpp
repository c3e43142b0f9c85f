#pragma once

#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Progression {

// Lets every change of the player's crowns unlock cards, and pays their bonus.
class KingdomAdvancementService final : public engine::Object,
                                        public IKingdomAdvancementService,
                                        public engine::IDisposable {
public:
    engine::Task<> LoadAssets(engine::CancellationToken) override {
        return {};
    } // the cards have no pictures yet
    engine::Task<> CardReceived(KingdomAdvancementCardData cardData) override;
    void Initialize() override;
    void Dispose() override { _subscriptions.Clear(); }

private:
    engine::Subscriptions _subscriptions;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<IKingdomAdvancementDataService> _dataService;
};

}
