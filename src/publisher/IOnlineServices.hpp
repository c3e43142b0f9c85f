#pragma once

#include "engine/base/Event.hpp"
#include "engine/reflection/Describe.hpp"
#include "engine/tasks/Task.hpp"

#include <string>
#include <vector>

namespace Publisher {

// What the engine's maker offers over the network. The game can do without it.
class IOnlineServices {
public:
    virtual ~IOnlineServices() = default;
    virtual engine::Task<> Initialize() = 0;
};

struct StoreProduct {
    std::string Id;
    std::string Price; // as the game would write it
};

// What the player has paid for.
struct StorePurchase {
    std::string Id;
    std::string ProductId;
};
BOOST_DESCRIBE_STRUCT(StorePurchase, (), (Id, ProductId))

// The platform's store, where players pay with money. It always answers.
class IPurchaseStore {
public:
    virtual ~IPurchaseStore() = default;
    virtual engine::Task<bool> Initialize(std::vector<StoreProduct> products) = 0;
    // The price as the store writes it; empty when it doesn't know it.
    virtual std::string Price(const std::string& productId) const = 0;
    // True when the player has paid.
    virtual engine::Task<bool> Purchase(std::string productId) = 0;
    // The store remembers a purchase, over restarts too, until the game says that the player has got it.
    virtual std::vector<StorePurchase> OpenPurchases() const = 0;
    virtual void Finish(const std::string& purchaseId) = 0;
    virtual engine::Event<std::string>& PurchaseCompleted() = 0; // with its product
};

// Asks the player whether he wants to buy, where no platform does it.
class IPurchaseConfirmation {
public:
    virtual ~IPurchaseConfirmation() = default;
    virtual engine::Task<bool> Confirm(std::string price) = 0;
};

}
