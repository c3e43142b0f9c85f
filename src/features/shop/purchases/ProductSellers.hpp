#pragma once

#include "engine/scopes/Scope.hpp"
#include "engine/tasks/Task.hpp"
#include "features/shop/ProductPlacement.hpp"
#include "rewards/model/RewardBase.hpp"

#include <functional>

namespace Features::Shop {

// Knows who counts a purchase when the game closed between its payment and its rewards, and what it brings if
// nothing was promised: see PromisedGoods. Each seller says so for the placement of his products, once a
// program:
//     ProductSellers::Add(Foundation::AddOwnName<ProductPlacement>("Gifts"),
//                         [](engine::Scope& project, const std::string& productId) {
//                             return project.Get<IGiftsService>().RewardOf(productId);
//                         });
class ProductSellers {
public:
    // None for a product that isn't sold any more.
    using RewardOf =
        std::function<Rewards::SharedReward(engine::Scope& project, const std::string& productId)>;

    // Counts such a purchase, as Sale::Record would have done, unless that was done just before the game
    // closed: see LastPurchase. None where purchases aren't counted.
    using Record = std::function<engine::Task<>(engine::Scope& project, const std::string& productId,
                                                const std::string& purchaseId)>;

    static void Add(ProductPlacement placement, RewardOf rewardOf, Record record = {});
    struct Seller {
        RewardOf Reward;
        ProductSellers::Record Record;
    };
    // None for a placement where nobody sells.
    static const Seller* Find(ProductPlacement placement);
};

}
