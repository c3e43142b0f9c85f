#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::BlackJack {

// Knows the coins of each hand at the level that the player has reached.
class HandCoins final : public engine::Object {
public:
    // New at each call; none when the value pays nothing.
    std::shared_ptr<Rewards::MoneyReward> Find(int score) const;

private:
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<Rewards::RewardTypeExtensions> _rewardTypeExtensions;
};

}
