#pragma once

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
};

// The platform's store, where players pay with money. It always answers.
class IPurchaseStore {
public:
    virtual ~IPurchaseStore() = default;
    virtual engine::Task<bool> Initialize(std::vector<StoreProduct> products) = 0;
    // True when the player has paid.
    virtual engine::Task<bool> Purchase(std::string productId) = 0;
};

}
