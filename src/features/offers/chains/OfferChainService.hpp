#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferSaveLoadService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/LastPurchase.hpp"

namespace Features::Offers {

struct OfferChainStorageData {
    std::string ID;      // of the run
    int RewardIndex = 0; // steps taken
    Shop::LastPurchase LastPurchase;
    // The steps between which the player stands, by their rewards. None before he has taken one.
    std::string LastStep, NextStep;
};
BOOST_DESCRIBE_STRUCT(OfferChainStorageData, (), (ID, RewardIndex, LastPurchase, LastStep, NextStep))

class OfferChainSaveLoadService final : public OfferSaveLoadService<OfferChainStorageData> {
public:
    explicit OfferChainSaveLoadService(const char* key) : OfferSaveLoadService("Shop", key) {}
};

// How far the player has come in a chain.
class OfferChainService final : public engine::Object,
                                public SaveSystem::ISaveReader<OfferChainStorageData>,
                                public SaveSystem::ISaveWriter<OfferChainStorageData> {
public:
    // Each kind has its table, and shows so many steps at once.
    OfferChainService(const char* stepsTable, int maxCountItems)
        : _stepsTable(stepsTable),
          _maxCountItems(maxCountItems) {}

    engine::Event<> OnProductUpdated;

    // Another run's progress doesn't count. A chain that has changed goes on where he was.
    void Initialize(const std::string& runId);
    bool IsClaimed() const { return StepsLeft().empty(); }
    std::vector<OfferStepData> StepsLeft() const;
    std::vector<std::string> Bundles() const {
        std::vector<std::string> bundles;
        for (const OfferStepData& step : StepsLeft())
            bundles.push_back(step.BundleRewardId);
        return bundles;
    }
    // As many of them as are shown at once, the one that can be taken first.
    std::vector<OfferStepData> GetCurrentProducts() const;
    int MaxCountItems() const { return _maxCountItems; }
    int RewardIndex() const { return _data.RewardIndex; }
    bool NextProductIsFree() const;
    // Free, after a step that had a price.
    bool IsNextPaidFor() const;
    engine::Task<> ConfirmClaim(const std::string& purchaseId);
    engine::Task<> ConfirmRestored(const std::string& productId, const std::string& purchaseId);

    void ReadSave(const OfferChainStorageData* data) override {
        _data = data ? *data : OfferChainStorageData();
    }
    void WriteSave(OfferChainStorageData& saveData) override { saveData = _data; }

private:
    std::vector<OfferStepData> Chain() const;
    int FindPlace() const;

    const char* const _stepsTable;
    const int _maxCountItems;
    OfferChainStorageData _data;
    int _place = 0; // of the next step in today's chain
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<OfferChainSaveLoadService> _saveLoadService;
};

}
