#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferNames.hpp"
#include "features/offers/OfferPanel.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/buttons/ShopProductButtonView.hpp"
#include "features/shop/purchases/ISaleService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Offers {

// What the panels of all offers do with rewards, prices and time. Each run has one.
class OfferSales final : public engine::Object {
public:
    explicit OfferSales(OfferNames names) : _names(names) {}

    // All of these bundles as one, new at every call and grown with the kingdom. The scope is the game's or a
    // run's.
    static Rewards::SharedReward BundleOf(engine::Scope& scope, const char* table,
                                          const std::vector<std::string>& bundleIds);
    Rewards::SharedReward RewardOf(const std::string& bundleId) const {
        return BundleOf(*_scope, _names.Bundles, {bundleId});
    }
    // Why the player gets it. The step names what is free, so that it is given once.
    Foundation::MetaData ReasonOf(const std::string& detail, const std::string& freeStep = "") const;
    // Names a free gift after its purchase and how many of its gifts are left, so that it comes once, whoever
    // gives it: the offer, its end or the next start.
    static std::string GiftId(const std::string& purchaseId, std::size_t giftsLeft);
    // To a player who can't take them in the offer any more.
    static void GiveGifts(Rewards::IGiveoutRewardsService& giveout, const std::string& purchaseId,
                          const Rewards::RewardsList& gifts);

    enum class RewardsOrder { Table, Reversed };
    void ShowRewards(engine::SceneObject& root, const std::string& bundleId, RewardsOrder order) const;
    // The panel closes when the time is over. A purchase that runs then goes on.
    void ShowTime(OfferPanel& panel);
    void ShowPrice(Shop::ShopProductButtonView& button, const std::string& productId) const;

    // The gifts are the buyer's to take in the run. They come at once when he pays after its end.
    engine::Task<bool> Sell(Shop::Sale sale);
    // There is nothing left for the player; he may still look at it for a second.
    engine::Task<> EndRun();

private:
    const OfferNames _names;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
    engine::Inject<engine::Scope> _scope;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
    engine::Inject<Shop::IShopDataService> _shopDataService;
    engine::Inject<Shop::ISaleService> _saleService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Subscription _end; // of the time that the panel shows
};

}
