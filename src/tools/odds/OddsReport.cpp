/*
 * Deals the asked number of hands in the constructor and gathers counts, waits and coins; the
 * other methods only work on these sums. Lines sets each outcome's share beside the chance read
 * from the graph's settings, and Text prints both as percentages. The outcomes are taken in a
 * fixed order, and each one's share is reckoned from the hands that the earlier ones left over.
 */
#include "tools/odds/OddsReport.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "markov/blackjack/HandNodes.hpp"
#include "markov/blackjack/MarkovMeanValueCalculator.hpp"

#include <algorithm>
#include <fmt/core.h>

namespace Tools {

namespace {

// The numbers of one node of the graph that decides most hands.
template <class Settings>
Settings SettingsOf(const char* node) {
    // The file is read and parsed anew at each call, which is fine for the few lines of a report
    // but not for each hand.
    const auto text = engine::ReadFile(engine::ContentFolder() / "config/markov/BlackJackBase.json");
    return engine::FromJson<Settings>(engine::ParseJson(text.value()).at("Nodes").at(node));
}

double ChanceOf(const char* node, bool isLucky) {
    const auto chances = SettingsOf<Markov::MeanChances>(node);
    // The node gives the average number of hands between two hits, so an average of 20 is a chance
    // of 0.05.
    return 1.0 / (isLucky ? chances.Lucky : chances.NoLucky).AverageCards;
}

}

OddsReport::OddsReport(SimulatedTable& table, int hands)
    : _player(table.Player()),
      _rarePairs(table.Scope().Get<Markov::IRarePairs>().GetRarePairs()),
      _hands(hands) {
    // A reference, not a copy: CoinCap has to be read again after each deal.
    const auto& data = table.Scope().Get<Markov::BlackJackMarkovProcessData>();
    int wait = 0;
    for (int hand = 0; hand < hands; ++hand) {
        // The hand's coins are the growth of CoinCap over the deal, which takes in what a bonus
        // game adds.
        const auto before = data.CoinCap;
        const SimulatedHand dealt = table.Deal();
        ++_counts[dealt.Result];
        // A pair of its own node may lead to a game too.
        const bool isBonus =
            dealt.IsBonus && std::ranges::count(_rarePairs, dealt.Result, &Markov::RarePair::Result) == 0;
        _bonuses += isBonus;
        // Hands of no, no, bonus, no give waits of 1, 2, 0, 1, and the longest is 2.
        wait = isBonus ? 0 : wait + 1;
        _longestWait = std::max(_longestWait, wait);
        const auto coins = double(data.CoinCap - before);
        _energy += _player.Bet;
        _coins += coins;
        // Coins per energy, squared and weighted by the bet: 200 coins at bet 2 are 100 for each
        // energy, and 2 * 100 * 100 equals 200 * 200 / 2.
        _squares += coins * coins / _player.Bet;
    }
}

// The mean of the squares less the square of the mean, both weighted by energy.
double OddsReport::CoinsVariation() const { return _squares / _energy - CoinsMean() * CoinsMean(); }

std::int64_t OddsReport::Count(Result result) const {
    // Looked up with find, as an outcome that didn't come has no entry and a const method can't
    // add one.
    const auto count = _counts.find(result);
    return count == _counts.end() ? 0 : count->second;
}

std::vector<OddsReport::Line> OddsReport::Lines() const {
    const auto totals = SettingsOf<Markov::WinOrDrawCombinationChancesConfiguration>("Total");
    // Of 1000 hands with 50 bonuses, 950 are left for the nines; 20 nines leave 930 for the tens.
    const std::int64_t afterBonus = _hands - _bonuses;
    const std::int64_t afterNines = afterBonus - Count(Result::Nines);
    const std::int64_t afterTens = afterNines - Count(Result::Tens);
    std::vector<Line> lines{
        {"bonus", _bonuses, _hands, ChanceOf("HasBonus", _player.HasLucky)},
        {"nines", Count(Result::Nines), afterBonus, ChanceOf("Nines", _player.HasLucky)},
        {"tens", Count(Result::Tens), afterNines, ChanceOf("Tens", _player.Shields > 0)},
    };
    // Shrinks with each rare pair, so the lines must follow the order of _rarePairs.
    std::int64_t afterPairs = afterTens;
    for (const Markov::RarePair& pair : _rarePairs) {
        const auto& chance = _player.HasLucky ? pair.Chances.Lucky : pair.Chances.NoLucky;
        lines.push_back(
            {engine::NameOf(pair.Result), Count(pair.Result), afterPairs, 1.0 / chance.AverageCards});
        afterPairs -= Count(pair.Result);
    }
    // The totals share one remainder, afterPairs, as a single draw picks among them. Their chances
    // are percentages and are divided by 100 below.
    const std::pair<Result, float> chances[]{
        {Result::Sixteen, totals.SixteenChance},   {Result::Seventeen, totals.SeventeenChance},
        {Result::Eighteen, totals.EighteenChance}, {Result::Nineteen, totals.NineteenChance},
        {Result::Twenty, totals.TwentyChance},     {Result::TwentyOne, totals.TwentyOneChance},
        {Result::OverDraw, totals.DrawChance}};
    // A total is labelled with its enumerator's number; only OverDraw needs words.
    for (const auto& [result, chance] : chances)
        lines.push_back({result == Result::OverDraw ? "over 21" : std::to_string(int(result)), Count(result),
                         afterPairs, double(chance) / 100});
    return lines;
}

std::string OddsReport::Text() const {
    std::string text = fmt::format("{:<10}{:>9}{:>9}{:>9}\n", "outcome", "hands", "drawn %", "chance %");
    for (const Line& line : Lines())
        text += fmt::format("{:<10}{:>9}{:>9.2f}{:>9.2f}\n", line.Name, line.Hands, line.Share() * 100,
                            line.Chance * 100);
    text += fmt::format("attacks {}, robberies {}, hunts {}\n", Count(Result::Jacks), Count(Result::Queens),
                        Count(Result::Kings));
    text += fmt::format("longest wait for a bonus: {} hands\n", LongestWait());
    text += fmt::format("coins for one energy: {:.0f}, variation {:.0f}\n", CoinsMean(), CoinsVariation());
    return text;
}

}
