#pragma once

#include "engine/ui/Button.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "publisher/IOnlineServices.hpp"
#include "rewards/model/RewardBase.hpp"
#include "ui/panels/PanelBase.hpp"

#include <functional>

namespace Features::Shop {

// What a buy button sells.
struct Sale {
    std::string ProductId; // none for what is free
    Rewards::RewardsList Rewards;
    // What the seller hands out later, for nothing. It is only remembered with the purchase, for a player who
    // can't fetch it any more.
    Rewards::RewardsList Gifts = {};
    // Why the player gets them. What is free needs a CallId.
    Foundation::MetaData Reason;
    // Counts the purchase in the save of whoever sells, which also remembers its id: see LastPurchase. What
    // is free has none.
    std::function<engine::Task<>(const std::string& purchaseId)> Record = {};
    // Shows it as sold, before the rewards come.
    std::function<engine::Task<>()> ShowSold = {};
    // Where the player taps: neither can be tapped, nor the panel closed, while the purchase runs. A store
    // that doesn't answer gives them back to him after a while.
    engine::Ref<Ui::PanelBase> Panel = {};
    engine::Ref<engine::Button> Button = {};
};

// The one way of every buy button: asks the store, counts the purchase, hands the rewards over and tells the
// store that the player has them. What was paid for is given whatever happens to the panel that asked, and
// after a restart too.
class ISaleService {
public:
    virtual ~ISaleService() = default;
    // False when the player has not paid, or another purchase runs.
    virtual engine::Task<bool> Sell(Sale sale) = 0;
    // For a purchase that the store still lists. Ends when nothing can take the rewards from the player any
    // more; they are shown by ShowRewards.
    virtual engine::Task<> HandOver(Publisher::StorePurchase purchase, Rewards::RewardsList rewards,
                                    Foundation::MetaData reason,
                                    std::function<engine::Task<>()> record = {}) = 0;
    virtual engine::Task<> ShowRewards() = 0;
    // Whoever records purchases waits for this before he goes.
    virtual engine::Task<> WaitForSale() = 0;
};

}
