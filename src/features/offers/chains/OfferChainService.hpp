#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/OfferSales.hpp"
#include "features/offers/OfferSaveLoadService.hpp"
#include "features/offers/tables/OfferTables.hpp"
#include "features/shop/LastPurchase.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"

namespace Features::Offers {

struct OfferChainStorageData {
    std::string ID;      // of the run
    int RewardIndex = 0; // steps taken
    Shop::LastPurchase LastPurchase;
    // The steps between which the player stands, by their rewards. None before he has taken one.
    std::string LastStep, NextStep;
    // The free steps that belong to the last purchase and are still to be taken, as they were promised.
    Rewards::RewardsList Gifts;
};
BOOST_DESCRIBE_STRUCT(OfferChainStorageData, (), (ID, RewardIndex, LastPurchase, LastStep, NextStep, Gifts))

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
    // What the step that can be taken brings along when it is bought: the free ones up to the next price.
    Rewards::RewardsList NextGifts() const;
    // Those of the last purchase that are left.
    const Rewards::RewardsList& Gifts() const { return _data.Gifts; }
    // Why the player gets the step that can be taken.
    Foundation::MetaData ReasonOfNext() const;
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
    engine::Inject<OfferSales> _sales;
    engine::Inject<Shop::PromisedGoods> _promisedGoods;
    engine::Inject<OfferChainSaveLoadService> _saveLoadService;
};

}
