#pragma once

#include "engine/tasks/Task.hpp"
#include "features/shop/ProductAmountedSaveData.hpp"

#include <string>
#include <vector>

namespace SaveSystem {
class ISaveLoadService;
}

namespace Features::Shop {

// The small shop of an event's mode. Its purchases are saved with the mode.
class IMiniShopService {
public:
    virtual ~IMiniShopService() = default;
    virtual void ReadSave(std::vector<ProductAmountedSaveData> data) = 0;
    virtual void WriteSave(std::vector<ProductAmountedSaveData>& saveData) const = 0;
    virtual void Initialize() = 0;
    virtual engine::Task<> ConfirmBuy(std::string productId, const std::string& purchaseId) = 0;
    virtual bool CanBuy(const std::string& productId, int maximum) const = 0;
    virtual int GetPurchaseCount(const std::string& productId) const = 0;
    virtual void Construct(SaveSystem::ISaveLoadService& saveLoadService) = 0;
};

}
