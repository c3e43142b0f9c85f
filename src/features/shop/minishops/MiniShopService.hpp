#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "features/shop/IMiniShopService.hpp"
#include "features/shop/ShopTables.hpp"

namespace Features::Shop {

class MiniShopService final : public engine::Object, public IMiniShopService {
public:
    explicit MiniShopService(const char* table) : _table(table) {}

    const std::vector<MiniShopData>& Products() const {
        return Balance::TableOf<MiniShopContainer>(*_globalBalanceService, _table).Get();
    }

    void ReadSave(std::vector<ProductAmountedSaveData> data) override { _purchases = std::move(data); }
    void WriteSave(std::vector<ProductAmountedSaveData>& saveData) const override { saveData = _purchases; }
    void Initialize() override {}
    engine::Task<> ConfirmBuy(std::string productId, const std::string& purchaseId) override;
    bool CanBuy(const std::string& productId, int maximum) const override {
        return GetPurchaseCount(productId) < maximum;
    }
    int GetPurchaseCount(const std::string& productId) const override;
    void Construct(SaveSystem::ISaveLoadService& saveLoadService) override {
        _saveLoadService = &saveLoadService;
    }

private:
    const char* const _table;
    std::vector<ProductAmountedSaveData> _purchases;
    SaveSystem::ISaveLoadService* _saveLoadService = nullptr;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

// Keeps the purchases in what the event's mode stores. Those of an earlier run don't count. The mode says by
// RunOf(const Storage&) to which run its object belongs:
//     container.Bind<Shop::MiniShopService>("Plinko.Shop");
//     container.Bind<PlinkoShopSave>();
//     co_await AddSave<PlinkoNakamaSaveLoadService, PlinkoDataService, PlinkoShopSave>();
template <class Storage, class SaveService>
class MiniShopSave final : public engine::Object,
                           public SaveSystem::ISaveReader<Storage>,
                           public SaveSystem::ISaveWriter<Storage> {
public:
    void ReadSave(const Storage* data) override {
        _shop->Construct(*_storage);
        auto purchases = data ? data->MiniShopProductsData : std::vector<ProductAmountedSaveData>();
        if (data && RunOf(*data) != GenerateId(_run->ContentData()))
            for (ProductAmountedSaveData& product : purchases)
                product.PurchaseAmount = 0;
        _shop->ReadSave(std::move(purchases));
    }
    void WriteSave(Storage& data) override { _shop->WriteSave(data.MiniShopProductsData); }

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<MiniShopService> _shop;
    engine::Inject<SaveService> _storage;
};

}
