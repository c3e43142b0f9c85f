#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IInAppService.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "publisher/IOnlineServices.hpp"
#include "rewards/giveout/GiveoutSaveData.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Shop {

class SaleService final : public engine::Object, public ISaleService {
public:
    engine::Task<bool> Sell(Sale sale) override;
    engine::Task<> HandOver(std::string purchaseId, Rewards::RewardsList rewards, Foundation::MetaData reason,
                            std::function<engine::Task<>()> record) override;
    engine::Task<> ShowRewards() override;
    engine::Task<> WaitForSale() override;

private:
    engine::Task<> Finish(std::string purchase);
    // The store's newest open one of this product.
    std::string PurchaseOf(const std::string& productId) const;

    bool _isSelling = false;
    engine::Inject<IInAppService> _inAppService;
    engine::Inject<Publisher::IPurchaseStore> _store;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::GiveoutSaveLoadService> _giveoutSaveLoadService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
