/*
 * Plays a shop on the device. Initialize fills the prices, and these decide what Purchase accepts.
 * A confirmed purchase joins a JSON list in the preferences and stays open there until Finish is
 * called with its id.
 */
#include "publisher/LocalPurchaseStore.hpp"

#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/storage/Preferences.hpp"

#include <fmt/format.h>
#include <random>

namespace Publisher {

using namespace engine;

namespace {

const std::string openPurchases = "OpenPurchases";

std::string NewPurchaseId() {
    static std::random_device device;
    // Each draw is padded to eight hex digits, so 255 becomes 000000ff and all ids have the same
    // length.
    return fmt::format("purchase-{:08x}{:08x}{:08x}", device(), device(), device());
}

}

Task<bool> LocalPurchaseStore::Initialize(std::vector<StoreProduct> products) {
    for (StoreProduct& product : products)
        _prices[product.Id] = std::move(product.Price);
    co_return true;
}

std::string LocalPurchaseStore::Price(const std::string& productId) const {
    const auto price = _prices.find(productId);
    return price == _prices.end() ? "" : price->second;
}

Task<bool> LocalPurchaseStore::Purchase(std::string productId) {
    auto* confirmation = _confirmation.Find();
    // The order matters: the player is asked only when there is someone to ask and the product has
    // a price.
    if (!confirmation || !_prices.contains(productId) || !co_await confirmation->Confirm(Price(productId)))
        co_return false;
    // Read after the wait, so that purchases stored or finished while the player was deciding
    // aren't overwritten.
    auto open = OpenPurchases();
    open.push_back({NewPurchaseId(), productId});
    // Stored before the event, so that a listener finds the purchase in OpenPurchases and can
    // finish it.
    Preferences::Set(openPurchases, ToJsonText(open));
    _purchaseCompleted.Raise(productId);
    co_return true;
}

std::vector<StorePurchase> LocalPurchaseStore::OpenPurchases() const {
    const auto text = Preferences::Get(openPurchases);
    return text ? FromJsonText<std::vector<StorePurchase>>(*text) : std::vector<StorePurchase>();
}

void LocalPurchaseStore::Finish(const std::string& purchaseId) {
    auto open = OpenPurchases();
    // An unknown id removes nothing, so finishing a purchase twice does no harm.
    std::erase_if(open, [&](const StorePurchase& each) { return each.Id == purchaseId; });
    Preferences::Set(openPurchases, ToJsonText(open));
}

}
