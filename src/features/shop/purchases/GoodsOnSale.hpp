#pragma once

#include "engine/layout/LayoutGroup.hpp"
#include "engine/scopes/Inject.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "rewards/model/IMergerRewardsService.hpp"

namespace Features::Shop {

// What the player is about to buy, for the windows that ask him and thank him.
class GoodsOnSale final : public engine::Object {
public:
    void Set(const Rewards::RewardsList& goods);
    // As large as their number lets them be.
    void ShowIn(engine::LayoutGroup& place) const;

private:
    Rewards::RewardsList _goods;
    engine::Inject<Rewards::IMergerRewardsService> _merger;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
};

}
