#include "markov/blackjack/BonusModeCoins.hpp"

#include "balance/BiomeAttackDataContainer.hpp"
#include "features/raids/scenarios/GatesRobberyScenariosConfiguration.hpp"

#include <numeric>

namespace Markov {

using Features::BlackJack::UniqueResultType;
using Features::Raids::GatesRobberyScenariosConfiguration;

std::int64_t BonusModeCoins(UniqueResultType pair, const BlackJackMarkovProcessData& data,
                            Balance::IGlobalBalanceService& balance, int cardLevel, std::int64_t loot) {
    switch (pair) {
    case UniqueResultType::Jacks: {
        const auto& row =
            Balance::TableOf<Balance::BiomeAttackDataContainer>(balance).GetRewardByCardLevel(cardLevel);
        return data.IsShieldAttackScenario ? row.Lose : row.Win;
    }
    case UniqueResultType::Queens: {
        std::int64_t coins = 0;
        const auto& row =
            Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(balance).GetRewardByCardLevel(
                cardLevel);
        const engine::Config<GatesRobberyScenariosConfiguration> scenarios;
        for (const float share : scenarios->SharesOf(row, data.RobberyPercentPredictReward))
            coins += row.CoinsOf(share, loot);
        return coins;
    }
    case UniqueResultType::Kings:
        return std::accumulate(data.DuckHuntRewards.begin(), data.DuckHuntRewards.end(), std::int64_t{});
    default:
        return 0;
    }
}

}
