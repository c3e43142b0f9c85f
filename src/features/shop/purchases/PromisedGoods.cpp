#include "features/shop/purchases/PromisedGoods.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::Shop {

using Rewards::RewardsList;

const ProductPromise* PromisedGoods::Find(const std::string& productId) const {
    const auto promise = std::ranges::find(_data.Promises, productId, &ProductPromise::ProductId);
    return promise == _data.Promises.end() ? nullptr : &*promise;
}

bool PromisedGoods::WasAskedBefore(engine::DateTime start, const std::string& productId) const {
    const ProductPromise* promise = Find(productId);
    return promise && promise->Asked.IsSet() && promise->Asked < start;
}

ProductPromise& PromisedGoods::Of(const std::string& productId) {
    const auto promise = std::ranges::find(_data.Promises, productId, &ProductPromise::ProductId);
    return promise == _data.Promises.end() ? _data.Promises.emplace_back(productId) : *promise;
}

engine::Task<> PromisedGoods::Promise(const std::string& productId, RewardsList rewards, RewardsList gifts) {
    ProductPromise& promise = Of(productId);
    if (const ShopProductsData* product = _shopDataService->GetProduct(productId))
        promise.Placement = product->Placement;
    promise.Rewards = std::move(rewards);
    promise.Gifts = std::move(gifts);
    promise.Asked = Foundation::CurrentTime::Now();
    return _saveLoadService->Save();
}

void PromisedGoods::Keep(const Publisher::StorePurchase& purchase) {
    ProductPromise& promise = Of(purchase.ProductId);
    promise.LastPurchase.Remember(purchase.Id);
    promise.Rewards.clear();
    _saveLoadService->Save();
}

}
