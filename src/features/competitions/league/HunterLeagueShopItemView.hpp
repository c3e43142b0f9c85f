/*
 * Declares the view that the panel's presenter puts into an offer slot. The view doesn't buy
 * anything itself: the presenter listens to its button and tells it when the points suffice.
 */
#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/competitions/league/HunterLeagueSaveData.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"

namespace Features::Competitions {

// An offer of the league's stall.
class HunterLeagueShopItemView final : public engine::Component {
public:
    engine::Ref<engine::Button> ClaimButton;

    void Initialize(const HunterLeagueRuntimeShopData& offer, bool canBuy);
    void SetCanBuy(bool canBuy);

private:
    engine::Ref<engine::SceneObject> _rewardRoot;
    engine::Ref<engine::Text> _priceText;
    // The state last shown, which SetCanBuy compares with.
    bool _canBuy = false;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;

    BOOST_DESCRIBE_CLASS(HunterLeagueShopItemView, (), (ClaimButton), (), (_rewardRoot, _priceText))
};

}
