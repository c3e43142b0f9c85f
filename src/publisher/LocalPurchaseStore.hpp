#pragma once

#include "engine/scopes/Inject.hpp"
#include "publisher/IOnlineServices.hpp"

#include <map>

namespace Publisher {

// A store that takes no money. It keeps its open purchases on the device, as a real one keeps them for the
// player's account.
class LocalPurchaseStore final : public engine::Object, public IPurchaseStore {
public:
    engine::Task<bool> Initialize(std::vector<StoreProduct> products) override;
    std::string Price(const std::string& productId) const override;
    engine::Task<bool> Purchase(std::string productId) override;
    std::vector<StorePurchase> OpenPurchases() const override;
    void Finish(const std::string& purchaseId) override;
    engine::Event<std::string>& PurchaseCompleted() override { return _purchaseCompleted; }

private:
    std::map<std::string, std::string> _prices;
    engine::Event<std::string> _purchaseCompleted;
    engine::Inject<IPurchaseConfirmation> _confirmation;
};

}
