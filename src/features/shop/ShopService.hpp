#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/shop/IShopBalanceService.hpp"
#include "features/shop/IShopDataService.hpp"
#include "features/shop/IShopService.hpp"
#include "features/shop/ShopOffersObserver.hpp"
#include "features/shop/ShopSaveLoadService.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"

namespace Features::Shop {

class ShopService final : public engine::Object,
                          public IShopService,
                          public SaveSystem::ISaveReader<ShopSaveData>,
                          public SaveSystem::ISaveWriter<ShopSaveData> {
public:
    engine::Task<> Initialize(engine::CancellationToken token) override;
    engine::Task<> Warmup(engine::CancellationToken token) override;
    std::string GetAvailableText(const ShopOffersData& offer) const override;
    engine::Share<Foundation::DateTimeCounter>
    GetDateTimeCounter(const ShopOffersData& offer) const override {
        return _offers->CounterOf(offer.ID);
    }
    engine::Task<> ConfirmBuy(ShopOffersData offer, const std::string& purchaseId) override;
    bool CanBuy(const ShopOffersData& offer) const override { return PurchasesOf(offer) < offer.Amount; }
    engine::Event<ShopOffersData>& OfferRenewed() override { return _offerRenewed; }

    void ReadSave(const ShopSaveData* data) override { _periods = data ? data->OffersData : std::nullopt; }
    void WriteSave(ShopSaveData& saveData) override { saveData.OffersData = _periods; }

private:
    int PurchasesOf(const ShopOffersData& offer) const;
    // In the place of its last period, whose last purchase it remembers.
    ShopOfferSaveData& Begin(const ShopOffersData& offer);
    void Renew(const ShopOffersData& offer);

    std::optional<std::vector<ShopOfferSaveData>> _periods;
    engine::Share<ShopOffersObserver> _offers;
    engine::Event<ShopOffersData> _offerRenewed;
    engine::Subscriptions _subscriptions;
    engine::Inject<engine::Scope> _scope;
    engine::Inject<IShopDataService> _shopDataService;
    engine::Inject<IShopBalanceService> _shopBalanceService;
    engine::Inject<ShopSaveLoadService> _shopSaveLoadService;
    engine::Inject<PromisedGoods> _promisedGoods;
};

}
