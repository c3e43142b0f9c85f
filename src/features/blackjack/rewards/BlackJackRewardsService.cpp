#include "features/blackjack/rewards/BlackJackRewardsService.hpp"

#include "features/boosters/IGoldenMadnessService.hpp"

namespace Features::BlackJack {

using namespace Rewards;

std::optional<ScoreRewardBase> BlackJackRewardsService::GetScoreReward(int score) {
    const auto money = _coins.Find(score);
    if (!money)
        return std::nullopt;
    money->MoneyRewardAmount =
        Boosters::WithGoldenMadness(_globalBoosterService.Find(), money->MoneyRewardAmount);
    return ScoreRewardBase{money, _effectRewardsConfig->CoinsOf(score)};
}

}
