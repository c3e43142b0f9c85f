#include "features/blackjack/rewards/BlackJackRewardsService.hpp"

#include "features/boosters/IGoldenMadnessService.hpp"

namespace Features::BlackJack {

using namespace Rewards;
using Boosters::BoosterType;
using Progression::KingdomAdvancementCardType;

std::shared_ptr<MoneyReward> HandCoins::Find(int score) const {
    const auto* table = _globalBalanceService->Get<BlackJackScoreContainer>();
    if (!table)
        throw std::runtime_error("The table of what hands pay is missing");
    const int level = _kingdomAdvancementDataService->ClaimedLevel(KingdomAdvancementCardType::WinCombo);
    const ScoreRewardData* row = table->Get(level, score);
    if (!row)
        return nullptr;
    return std::dynamic_pointer_cast<MoneyReward>(
        _rewardTypeExtensions->CreateReward(MainRewardType::Money, row->Money));
}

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

std::int64_t BlackJackRulesService::GetReward(int score) const {
    const auto money = _coins.Find(score);
    if (!money)
        throw std::out_of_range("A hand of " + std::to_string(score) + " pays nothing");
    return _deckLevelsService->GetMultipliedValue(money->MoneyRewardAmount);
}

}
