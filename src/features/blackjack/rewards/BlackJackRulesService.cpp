#include "features/blackjack/rewards/BlackJackRulesService.hpp"

namespace Features::BlackJack {

std::int64_t BlackJackRulesService::GetReward(int score) const {
    const auto hand = _rewardsService->GetScoreReward(score);
    return hand ? _deckLevelsService->GetMultipliedValue(hand->Reward->MoneyRewardAmount) : 0;
}

}
