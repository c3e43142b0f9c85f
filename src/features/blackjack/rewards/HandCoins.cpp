#include "features/blackjack/rewards/HandCoins.hpp"

namespace Features::BlackJack {

using namespace Rewards;
using Progression::KingdomAdvancementCardType;

std::shared_ptr<MoneyReward> HandCoins::Find(int score) const {
    const int level = _kingdomAdvancementDataService->ClaimedLevel(KingdomAdvancementCardType::WinCombo);
    const ScoreRewardData* row =
        Balance::TableOf<BlackJackScoreContainer>(*_globalBalanceService).Get(level, score);
    if (!row)
        return nullptr;
    return std::dynamic_pointer_cast<MoneyReward>(
        _rewardTypeExtensions->CreateReward(MainRewardType::Money, row->Money));
}

}
