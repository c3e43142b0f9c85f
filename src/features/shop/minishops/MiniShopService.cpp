#include "features/shop/minishops/MiniShopService.hpp"

#include <algorithm>

namespace Features::Shop {

int MiniShopService::GetPurchaseCount(const std::string& productId) const {
    const auto product = std::ranges::find(_purchases, productId, &ProductAmountedSaveData::ProductId);
    return product == _purchases.end() ? 0 : product->PurchaseAmount;
}

engine::Task<> MiniShopService::ConfirmBuy(std::string productId, const std::string& purchaseId) {
    _run->Container(); // once the run has ended, the next one's purchases lie in the same place
    auto product = std::ranges::find(_purchases, productId, &ProductAmountedSaveData::ProductId);
    if (product == _purchases.end())
        product = _purchases.insert(product, {std::move(productId), 0, {}});
    if (!product->LastPurchase.Remember(purchaseId))
        return {};
    ++product->PurchaseAmount;
    return _saveLoadService->Save();
}

}
