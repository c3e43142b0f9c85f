#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Features::Shop {

// Names the purchase that was counted last. It lies beside the count in the seller's save: a game that is
// killed before the store has heard of the count is told of the same purchase again. A new run or period
// keeps it.
struct LastPurchase {
    std::string Id;

    // False when this one has been counted. What is free has no id, and always counts.
    bool Remember(const std::string& purchaseId) {
        if (purchaseId.empty())
            return true;
        if (Id == purchaseId)
            return false;
        Id = purchaseId;
        return true;
    }
};
BOOST_DESCRIBE_STRUCT(LastPurchase, (), (Id))

}
