#include "features/blackjack/rewards/HandCoins.hpp"

namespace Features::BlackJack {

using namespace Rewards;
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

}
