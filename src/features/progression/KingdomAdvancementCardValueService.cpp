/*
 * Turns a card into the number or text that shows what its level is worth. The type picks the
 * balance table, the level picks the row, and the text gets a sign that suits the type. Shields
 * and energy first pass through the player's crowns, so a claimed card can be worth less than its
 * own level. Bets, auto play and daily tasks have no value: their text is empty, but asking for
 * their number throws.
 */
#include "features/progression/KingdomAdvancementCardValueService.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/BiomeAttackDataContainer.hpp"
#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>
#include <cmath>
#include <fmt/format.h>
#include <numeric>

namespace Features::Progression {

using namespace Balance;

namespace {

// Adds up the coins of all rows of a level. Money is text in the table, so it is parsed before it
// is added.
double HandCoins(const BlackJack::BlackJackScoreContainer& table, int level) {
    double coins = 0;
    for (const auto& row : table.Get(level))
        coins += static_cast<double>(Foundation::ParseExtension::TryParseToLong(row.Money));
    return coins;
}

// Without zeros at the end: 2.5, 3.
std::string TwoDecimals(double value) { return fmt::format("{}", std::round(value * 100) / 100); }

}

void KingdomAdvancementCardValueService::AddTables() {
    BalanceTables::AddAll<DuckHuntRewardDataContainer, GatesRobberyRewardsDataContainer,
                          BiomeAttackDataContainer>();
}

double KingdomAdvancementCardValueService::GetCardValue(const KingdomAdvancementCardData& data) const {
    using enum KingdomAdvancementCardType;
    IGlobalBalanceService& balance = *_globalBalanceService;
    const int level = data.Level;
    switch (data.Type) {
    case Royal_hunt: {
        const auto& rewards = TableOf<DuckHuntRewardDataContainer>(balance).GetReward(level).Rewards;
        // The 64-bit zero sets the type of the sum; a plain 0 would add in int and could overflow.
        return static_cast<double>(std::accumulate(rewards.begin(), rewards.end(), std::int64_t{0}));
    }
    case Shield_capacity:
        return TableOf<KingdomAdvancementShieldsContainer>(balance).Get(LevelToHold(data)).Count;
    case Energy_capacity:
        return TableOf<KingdomAdvancementCapacityEnergyContainer>(balance).Get(LevelToHold(data)).Capacity;
    case Raids:
        return static_cast<double>(
            TableOf<GatesRobberyRewardsDataContainer>(balance).GetRewardByCardLevel(level).MaxReward);
    case Attack:
        return static_cast<double>(
            TableOf<BiomeAttackDataContainer>(balance).GetRewardByCardLevel(level).Win);
    case WinCombo: {
        const auto& table = TableOf<BlackJack::BlackJackScoreContainer>(balance);
        // With 300 coins in all at level 1 and 750 at level 3 the value is 2.5, shown as X2.5.
        // Level 1 must add up to more than zero, as it is the divisor.
        return HandCoins(table, level) / HandCoins(table, 1);
    }
    default:
        throw std::out_of_range("The cards of " + engine::NameOf(data.Type) + " have no value");
    }
}

// A claimed level 3 with crowns for level 2 gives min(3, 2) = 2. A card that isn't claimed keeps
// its own level, so that it shows what it would give.
int KingdomAdvancementCardValueService::LevelToHold(const KingdomAdvancementCardData& data) const {
    const int reached = _dataService->ReachedLevel(data.Type, _wallet->Crown.Balance.Value());
    return data.IsClaimed ? std::min(data.Level, reached) : data.Level;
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

std::string KingdomAdvancementCardValueService::GetValueText(const KingdomAdvancementCardData& data) const {
    using enum KingdomAdvancementCardType;
    if (data.Type == Bet || data.Type == Auto_play || data.Type == Daily_tasks)
        return {};
    const double value = GetCardValue(data);
    return GetTextRewardFormat(
        data, data.Type == WinCombo ? TwoDecimals(value)
                                    : Foundation::TextToLettersConverter::FormatValue(std::int64_t(value)));
}

}
