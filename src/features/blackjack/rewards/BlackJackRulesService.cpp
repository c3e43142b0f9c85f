#include "features/blackjack/rewards/BlackJackRulesService.hpp"

namespace Features::BlackJack {

std::int64_t BlackJackRulesService::GetReward(int score) const {
    const auto money = _coins.Find(score);
    return money ? _deckLevelsService->GetMultipliedValue(money->MoneyRewardAmount) : 0;
}

}
