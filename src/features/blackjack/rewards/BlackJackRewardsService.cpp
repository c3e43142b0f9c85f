#include "features/blackjack/rewards/BlackJackRewardsService.hpp"

#include "features/boosters/IGoldenMadnessService.hpp"

namespace Features::BlackJack {

using namespace Rewards;
using Boosters::BoosterType;

std::optional<ScoreRewardBase> BlackJackRewardsService::GetScoreReward(int score) {
    const auto money = _coins.Find(score);
    if (!money)
        return std::nullopt;
    money->MoneyRewardAmount = WithBooster(money->MoneyRewardAmount);
    return ScoreRewardBase{money, _effectRewardsConfig->CoinsOf(score)};
}

std::int64_t BlackJackRewardsService::WithBooster(std::int64_t money) const {
    const auto* boosters = _globalBoosterService.Find();
    const auto booster = boosters ? boosters->GetService(BoosterType::GoldenMadness) : nullptr;
    return booster ? dynamic_cast<Boosters::IGoldenMadnessService&>(*booster).Multiply(money) : money;
}

}
