#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IInAppService.hpp"
#include "features/shop/purchases/GoodsOnSale.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"
#include "rewards/giveout/GiveoutSaveData.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "ui/panels/IPanelService.hpp"

#include <memory>
#include <set>

namespace Rewards {
class RewardsPanelPresenter;
}

namespace Features::Shop {

class SaleService final : public engine::Object, public ISaleService {
public:
    engine::Task<bool> Sell(Sale sale) override;
    engine::Task<> HandOver(Publisher::StorePurchase purchase, Rewards::RewardsList rewards,
                            Foundation::MetaData reason, std::function<engine::Task<>()> record) override;
    engine::Task<> ShowRewards() override;
    engine::Task<> WaitForSale() override;

private:
    Rewards::RewardsPanelPresenter& RewardsWindow();
    bool IsSelling() const { return !_turn.expired(); }
    // Whether the player has paid.
    engine::Task<bool> Ask(std::string productId);
    engine::Task<> AddLuck(Publisher::StorePurchase purchase);
    engine::Task<> Finish(Publisher::StorePurchase purchase);
    // The store's newest open one of this product.
    std::string PurchaseOf(const std::string& productId) const;

    std::weak_ptr<void> _turn;    // of the sale that runs
    std::set<std::string> _asked; // the products for which the store owes an answer
    engine::Inject<IInAppService> _inAppService;
    engine::Inject<GoodsOnSale> _goods;
    engine::Inject<PromisedGoods> _promisedGoods;
    engine::Inject<Publisher::IPurchaseStore> _store;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::GiveoutSaveLoadService> _giveoutSaveLoadService;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
