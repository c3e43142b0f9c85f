/*
 * Plays seven days of four sessions in the constructor and keeps one Day record for each; Text
 * only prints them. A session deals hands until the energy is gone and builds after every hand.
 * Building raises the crowns, crowns raise the levels, and the levels feed back into the table's
 * player and the energy limits. The last price paid finishes the kingdom, whose reward of coins
 * and energy can prolong the same session.
 */
#include "tools/odds/FirstWeek.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/GameConfigContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "engine/storage/Files.hpp"
#include "features/progression/KingdomAdvancementTables.hpp"
#include "foundation/csv/CsvTables.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "rewards/RewardTables.hpp"

#include <algorithm>
#include <fmt/core.h>

namespace Tools {

using namespace Features::BlackJack;
using namespace Features::Progression;

namespace {

// The level that so many crowns give a feature.
int LevelOf(const KingdomCardAdvancementProgressContainer& cards, KingdomAdvancementCardType type,
            int crowns) {
    int level = 1;
    // The last matching row wins, so the rows of a type must stand in rising order. With goals 5
    // and 12 for upgrades 2 and 3, 7 crowns give level 2; below the first goal the level is 1.
    for (const auto& card : cards.Rows())
        if (card.CardType == type && card.Goal <= crowns)
            level = card.UpgradeNumber;
    return level;
}

}

FirstWeek::FirstWeek() {
    // Registered before the first Get below asks for these tables.
    Balance::BalanceTables::AddAll<KingdomCardAdvancementProgressContainer,
                                   KingdomAdvancementCapacityEnergyContainer, Balance::GameConfigContainer>();
    Rewards::RewardTables::Add();
    auto& balance = _table.Scope().Get<Balance::IGlobalBalanceService>();
    const auto& start = balance.Get<Balance::GameConfigContainer>()->Get();
    _energy = int(start.StartEnergy);
    _coins = start.StartMoney;
    _minutesToRefill = int(start.EnergyCounterTime);
    _lucky = balance.Get<Rewards::LuckyNetworkContainer>()->Get("Start Lucky")->Count;
    OpenKingdom();
    UpdateLevels();
    for (int day = 0; day < 7; ++day) {
        _days.emplace_back();
        // The waits add up to 24 hours, the last one being the night.
        for (const int hoursUntilNext : {4, 5, 4, 11}) {
            PlaySession();
            WaitHours(hoursUntilNext);
        }
        _days.back().Kingdom = _table.Player().Kingdom;
    }
}

void FirstWeek::PlaySession() {
    Day& day = _days.back();
    while (_energy > 0) {
        --_energy;
        // Set before the deal, since the services read the player's record while the hand is
        // decided.
        _table.Player().HasLucky = _lucky > 0;
        const SimulatedHand hand = _table.Deal();
        ++day.Hands;
        day.Coins += hand.Coins;
        _coins += hand.Coins;
        // Energy won goes back into the loop's condition: a hand that brings 3 leaves 2 more than
        // before it.
        _energy += int(hand.Energy);
        if (hand.IsBonus && _lucky > 0)
            --_lucky;
        Build();
    }
}

void FirstWeek::Build() {
    // FinishKingdom fills the prices again, so one call may go on into the next kingdom while the
    // coins last.
    while (!_prices.empty() && _prices.front() <= _coins) {
        _coins -= _prices.front();
        _prices.erase(_prices.begin());
        ++_crowns;
        ++_days.back().Upgrades;
        UpdateLevels();
        if (_prices.empty())
            FinishKingdom();
    }
}

void FirstWeek::FinishKingdom() {
    auto& balance = _table.Scope().Get<Balance::IGlobalBalanceService>();
    const auto& reward = balance.Get<Rewards::BuildMetaFinalDataContainer>()->Get(_table.Player().Kingdom);
    _energy += std::stoi(reward.Energy);
    _coins += std::stoll(reward.Money);
    // The cap is cleared between kingdoms, before the number moves on.
    _table.Scope().Get<Markov::BlackJackMarkovProcessData>().CleanUpCap();
    // Raised after the reward is read by the old number and before OpenKingdom looks for the new
    // one.
    ++_table.Player().Kingdom;
    OpenKingdom();
}

void FirstWeek::UpdateLevels() {
    auto& balance = _table.Scope().Get<Balance::IGlobalBalanceService>();
    const auto& cards = *balance.Get<KingdomCardAdvancementProgressContainer>();
    _table.Player().Level = LevelOf(cards, KingdomAdvancementCardType::WinCombo, _crowns);
    const auto& energy = balance.Get<KingdomAdvancementCapacityEnergyContainer>()->Get(
        LevelOf(cards, KingdomAdvancementCardType::Energy_capacity, _crowns));
    _energyForTimer = energy.EnergyForTimer;
    _maxEnergy = energy.Capacity;
}

void FirstWeek::WaitHours(int hours) {
    // Whole refills only, as the division comes first: 4 hours at 50 minutes are 240 / 50 = 4
    // refills, at 5 energy each 20.
    const int refilled = _energy + hours * 60 / _minutesToRefill * _energyForTimer;
    // Refilling stops at the capacity but takes nothing away: with a capacity of 30, 15 + 20
    // becomes 30, while 45 stays 45.
    _energy = std::max(_energy, std::min(refilled, _maxEnergy));
}

void FirstWeek::OpenKingdom() {
    const auto rows = Foundation::ParseCsv(
        engine::ReadFile(engine::ContentFolder() / "tables/BuildMeta.KingdomsUpgardes.csv").value());
    // Row 0 is skipped as the heading. Column 0 holds the kingdom's number, and prices start at
    // column 2. A kingdom without a row adds no prices, and building then stops.
    for (std::size_t row = 1; row < rows.size(); ++row)
        if (std::stoi(rows[row][0]) == _table.Player().Kingdom)
            for (std::size_t level = 2; level < rows[row].size(); ++level)
                _prices.push_back(std::stoll(rows[row][level]));
    // Build pays from the front and stops at the first price it can't meet, so the order must be
    // rising.
    std::ranges::sort(_prices);
}

std::string FirstWeek::Text() const {
    std::string text =
        fmt::format("{:<6}{:>8}{:>12}{:>10}{:>9}\n", "day", "hands", "coins", "upgrades", "kingdom");
    for (std::size_t day = 0; day < _days.size(); ++day)
        text += fmt::format("{:<6}{:>8}{:>12}{:>10}{:>9}\n", day + 1, _days[day].Hands, _days[day].Coins,
                            _days[day].Upgrades, _days[day].Kingdom);
    return text;
}

}
