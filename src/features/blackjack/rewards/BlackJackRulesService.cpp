#include "features/blackjack/rewards/BlackJackRulesService.hpp"

namespace Features::BlackJack {

std::int64_t BlackJackRulesService::GetReward(int score) const {
    const auto money = _coins.Find(score);
    if (!money)
        throw std::out_of_range("A hand of " + std::to_string(score) + " pays nothing");
    return _deckLevelsService->GetMultipliedValue(money->MoneyRewardAmount);
}

}
