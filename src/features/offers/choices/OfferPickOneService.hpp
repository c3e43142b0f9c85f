#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferSaveLoadService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/LastPurchase.hpp"

namespace Features::Offers {

struct OfferPickOneStorageData {
    std::string ID; // of the run
    bool WasClaimed = false;
    Shop::LastPurchase LastPurchase;
};
BOOST_DESCRIBE_STRUCT(OfferPickOneStorageData, (), (ID, WasClaimed, LastPurchase))

class OfferPickOneSaveLoadService final : public OfferSaveLoadService<OfferPickOneStorageData> {
public:
    OfferPickOneSaveLoadService() : OfferSaveLoadService("Shop", "Offer_PickOne") {}
};

// The player buys once in a run.
class OfferPickOneService final : public engine::Object,
                                  public SaveSystem::ISaveReader<OfferPickOneStorageData>,
                                  public SaveSystem::ISaveWriter<OfferPickOneStorageData> {
public:
    // Another run's purchase doesn't count.
    void Initialize(const std::string& runId) {
        if (_data.ID != runId)
            _data = {runId, false, _data.LastPurchase};
    }
    std::vector<std::string> Bundles() const { return Definition().Bundles(); }
    const OfferPickOneDefinitionData& Definition() const {
        return static_cast<const OfferPickOneDefinitionData&>(_run->LocalWarmupEntity().DefinitionData());
    }
    bool IsClaimed() const { return _data.WasClaimed; }
    engine::Task<> ConfirmClaim(const std::string& purchaseId) {
        if (!_data.LastPurchase.Remember(purchaseId))
            return {};
        _data.WasClaimed = true;
        return _saveLoadService->Save();
    }
    engine::Task<> ConfirmRestored(const std::string& productId, const std::string& purchaseId) {
        return std::ranges::count(Definition().Products(), productId) ? ConfirmClaim(purchaseId)
                                                                      : engine::Task<>();
    }

    void ReadSave(const OfferPickOneStorageData* data) override {
        _data = data ? *data : OfferPickOneStorageData();
    }
    void WriteSave(OfferPickOneStorageData& saveData) override { saveData = _data; }

private:
    OfferPickOneStorageData _data;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<OfferPickOneSaveLoadService> _saveLoadService;
};

}
