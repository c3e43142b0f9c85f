#pragma once

#include "rewards/model/RewardBase.hpp"

#include <optional>

namespace Features::BlackJack {

// Coins for a hand's value and for its first two cards.
class IRewardsService {
public:
    virtual ~IRewardsService() = default;
    // Before the bet, with a running booster. None when the value pays nothing.
    virtual std::optional<Rewards::ScoreRewardBase> GetScoreReward(int score) = 0;
    // By the numbers of the first and the second card. A copy: the caller may change it.
    virtual Rewards::SharedReward GetComboReward(int id1, int id2) = 0;
};

}
