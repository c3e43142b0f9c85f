#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferSaveLoadService.hpp"
#include "features/offers/packs/IOfferPackService.hpp"
#include "features/shop/LastPurchase.hpp"

namespace Features::Offers {

struct OfferPackStorageData {
    std::string ID; // of the run
    std::string ProductId;
    int PurchaseNumber = 0;
    Shop::LastPurchase LastPurchase;
};
BOOST_DESCRIBE_STRUCT(OfferPackStorageData, (), (ID, ProductId, PurchaseNumber, LastPurchase))

class OfferPackSaveLoadService final : public OfferSaveLoadService<OfferPackStorageData> {
public:
    OfferPackSaveLoadService() : OfferSaveLoadService("Shop", "OfferPack") {}
};

class OfferPackService final : public engine::Object,
                               public IOfferPackService,
                               public SaveSystem::ISaveReader<OfferPackStorageData>,
                               public SaveSystem::ISaveWriter<OfferPackStorageData> {
public:
    // Another run's progress doesn't count.
    void Initialize(const std::string& runId);
    const OfferPackProductsData& Product() const override;
    std::vector<std::string> Bundles() const { return {Product().BundleRewardId}; }
    int GetPurchaseCount() const override { return _data.PurchaseNumber; }
    int GetAvailableMaxCount() const override { return Product().Amount; }
    engine::Task<> ConfirmBuy(const std::string& purchaseId) override;
    engine::Task<> ConfirmRestored(const std::string& productId, const std::string& purchaseId) {
        return Product().ProductId == productId && !IsClaimed() ? ConfirmBuy(purchaseId) : engine::Task<>();
    }

    void ReadSave(const OfferPackStorageData* data) override {
        _data = data ? *data : OfferPackStorageData();
    }
    void WriteSave(OfferPackStorageData& saveData) override { saveData = _data; }

private:
    OfferPackStorageData _data;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<OfferPackSaveLoadService> _saveLoadService;
};

}
