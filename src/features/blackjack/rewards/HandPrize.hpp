#pragma once

#include "rewards/model/RewardBase.hpp"

#include <optional>

namespace Features::BlackJack {

// What a hand is about; the table has a state for each.
enum class HandOutcome { Nothing, FoldCurrency, Coins, TwentyOne, Energy, Shields, Game };

// What a hand wins.
struct HandPrize {
    HandOutcome Outcome = HandOutcome::Nothing;
    int Value = 0;
    // By the hand's value; none when that pays nothing.
    std::optional<Rewards::ScoreRewardBase> Score;
    // For its first two cards, or the bonus for 21.
    Rewards::SharedReward Additional;

    // The player's bet for this hand, whatever the table offers by now, and what he gets with it.
    std::int64_t Bet = 0;
    std::int64_t Coins = 0;
    std::int64_t Energy = 0;
    std::int64_t Shields = 0;
    std::int64_t FoldCurrency = 0;
    int FoldCards = 0; // with the bet, for the simulator's record of a lost hand

    // What the odds count for both rewards, whichever of them is paid.
    std::int64_t CountedCoins() const {
        const auto* additional = dynamic_cast<const Rewards::MoneyReward*>(Additional.get());
        return (Score ? Score->Reward->MoneyRewardAmount : 0) +
               (additional ? additional->MoneyRewardAmount : 0);
    }
};

}
