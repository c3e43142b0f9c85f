#include "features/shop/minishops/MiniShopService.hpp"

#include <algorithm>

namespace Features::Shop {

int MiniShopService::GetPurchaseCount(const std::string& productId) const {
    const auto product = std::ranges::find(_purchases, productId, &ProductAmountedSaveData::ProductId);
    return product == _purchases.end() ? 0 : product->PurchaseAmount;
}

engine::Task<> MiniShopService::ConfirmBuy(std::string productId) {
    auto product = std::ranges::find(_purchases, productId, &ProductAmountedSaveData::ProductId);
    if (product == _purchases.end())
        product = _purchases.insert(product, {std::move(productId), 0});
    ++product->PurchaseAmount;
    return _saveLoadService->Save();
}

}
