#include "features/progression/KingdomAdvancementCardValueService.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/BiomeAttackDataContainer.hpp"
#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "rewards/RewardTables.hpp"

#include <numeric>

namespace Features::Progression {

using Balance::IGlobalBalanceService;
using Rewards::TableOf;

namespace {

constexpr const char* huntTable = "RoyalHunt.RoyalHuntBalance";
constexpr const char* stealTable = "Steal.StealBalance";
constexpr const char* attackTable = "Attack.AttackBalance";

template <class Row>
const Row& RowOf(const Row* row, int level) {
    if (row)
        return *row;
    throw std::out_of_range("No row for level " + std::to_string(level));
}

double HandCoins(const BlackJack::BlackJackScoreContainer& table, int level) {
    double coins = 0;
    for (const auto& row : table.Get(level))
        coins += static_cast<double>(Foundation::ParseExtension::TryParseToLong(row.Money));
    return coins;
}

}

void KingdomAdvancementCardValueService::AddTables() {
    Balance::BalanceTables::Add<Balance::DuckHuntRewardDataContainer>(huntTable);
    Balance::BalanceTables::Add<Balance::GatesRobberyRewardsDataContainer>(stealTable);
    Balance::BalanceTables::Add<Balance::BiomeAttackDataContainer>(attackTable);
}

double KingdomAdvancementCardValueService::GetCardValue(const KingdomAdvancementCardData& data) const {
    using enum KingdomAdvancementCardType;
    IGlobalBalanceService& balance = *_globalBalanceService;
    const int level = data.Level;
    switch (data.Type) {
    case Royal_hunt: {
        const auto& table = TableOf<Balance::DuckHuntRewardDataContainer>(balance, huntTable);
        const auto& rewards = table.GetReward(level).Rewards;
        return static_cast<double>(std::accumulate(rewards.begin(), rewards.end(), std::int64_t{0}));
    }
    case Shield_capacity: {
        using Table = KingdomAdvancementShieldsContainer;
        return RowOf(TableOf<Table>(balance, Table::TableName).Get(level), level).Count;
    }
    case Energy_capacity: {
        using Table = KingdomAdvancementCapacityEnergyContainer;
        return RowOf(TableOf<Table>(balance, Table::TableName).Get(level), level).Capacity;
    }
    case Raids: {
        const auto& table = TableOf<Balance::GatesRobberyRewardsDataContainer>(balance, stealTable);
        return static_cast<double>(table.GetRewardByCardLevel(level).MaxReward);
    }
    case Attack: {
        const auto& table = TableOf<Balance::BiomeAttackDataContainer>(balance, attackTable);
        return static_cast<double>(table.GetRewardByCardLevel(level).Win);
    }
    case WinCombo: {
        using Table = BlackJack::BlackJackScoreContainer;
        const auto& table = TableOf<Table>(balance, Table::TableName);
        return HandCoins(table, level) / HandCoins(table, 1);
    }
    default:
        throw std::out_of_range("The cards of " + engine::NameOf(data.Type) + " have no value");
    }
}

std::string KingdomAdvancementCardValueService::GetTextRewardFormat(const KingdomAdvancementCardData& data,
                                                                    const std::string& text) const {
    using enum KingdomAdvancementCardType;
    switch (data.Type) {
    case Royal_hunt:
    case Raids:
    case Attack:
        return "+" + text;
    case Shield_capacity:
        return "x" + text;
    case WinCombo:
        return "X" + text;
    case Energy_capacity:
        return text;
    default:
        throw std::out_of_range("The cards of " + engine::NameOf(data.Type) + " have no value");
    }
}

}
