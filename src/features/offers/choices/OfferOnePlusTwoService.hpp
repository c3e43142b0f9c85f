#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferSales.hpp"
#include "features/offers/OfferSaveLoadService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/LastPurchase.hpp"

#include <array>

namespace Features::Offers {

struct OfferOnePlusTwoStorageData {
    std::string ID; // of the run
    bool IsProductWasBought = false;
    std::string ProductId;
    std::array<bool, 3> OffersWasClaimed{};
    Shop::LastPurchase LastPurchase;
};
BOOST_DESCRIBE_STRUCT(OfferOnePlusTwoStorageData, (),
                      (ID, IsProductWasBought, ProductId, OffersWasClaimed, LastPurchase))

class OfferOnePlusTwoSaveLoadService final : public OfferSaveLoadService<OfferOnePlusTwoStorageData> {
public:
    OfferOnePlusTwoSaveLoadService() : OfferSaveLoadService("Shop", "Offer_OnePlusTwo") {}
};

// The first bundle is bought; then the other two are free.
class OfferOnePlusTwoService final : public engine::Object,
                                     public SaveSystem::ISaveReader<OfferOnePlusTwoStorageData>,
                                     public SaveSystem::ISaveWriter<OfferOnePlusTwoStorageData> {
public:
    // Another run's purchase doesn't count.
    void Initialize(const std::string& runId);
    const OfferOnePlusTwoDefinitionData& Definition() const;
    std::vector<std::string> Bundles() const { return Definition().Bundles(); }
    const std::string& ProductId() const { return _data.ProductId; }
    bool IsOfferWasBought() const { return _data.IsProductWasBought; }
    bool IsOfferWasClaimed(std::size_t index) const { return _data.OffersWasClaimed.at(index); }
    // Whether its two free gifts are in the offer, or were.
    bool IsCounted(const std::string& purchaseId) const;
    Foundation::MetaData ReasonOf(std::size_t index) const;
    // All three.
    bool IsClaimed() const;
    // The first bundle comes with the purchase, so both are one change.
    engine::Task<> ConfirmBuy(const std::string& purchaseId);
    engine::Task<> ClaimOffer(std::size_t index);
    // After a restart, a purchase that was not counted yet brings all three at once.
    engine::Task<> ConfirmRestored(const std::string& productId, const std::string& purchaseId);

    void ReadSave(const OfferOnePlusTwoStorageData* data) override {
        _data = data ? *data : OfferOnePlusTwoStorageData();
    }
    void WriteSave(OfferOnePlusTwoStorageData& saveData) override { saveData = _data; }

private:
    OfferOnePlusTwoStorageData _data;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<OfferSales> _sales;
    engine::Inject<OfferOnePlusTwoSaveLoadService> _saveLoadService;
};

}
