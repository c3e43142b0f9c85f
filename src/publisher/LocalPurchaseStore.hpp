#pragma once

#include "engine/base/Object.hpp"
#include "publisher/IOnlineServices.hpp"

namespace Publisher {

// A store without money. What it answers can be chosen.
class LocalPurchaseStore final : public engine::Object, public IPurchaseStore {
public:
    bool Answer = false;

    engine::Task<bool> Initialize(std::vector<StoreProduct>) override { co_return true; }
    engine::Task<bool> Purchase(std::string) override { co_return Answer; }
};

}
