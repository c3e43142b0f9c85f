/*
 * Turns a list of days into a text table with a summary below it. The columns show the evening's
 * balances, while upgrades and winnings come from the day's changes in the book. Kingdoms and the
 * building's end are found by comparing the days in order, so the list must be sorted by time.
 */
#include "tools/simulator/run/SimulatedDay.hpp"

#include "foundation/text/TextToLettersConverter.hpp"

#include <algorithm>
#include <fmt/core.h>
#include <utility>

namespace Tools {

namespace {

std::string Short(std::int64_t amount) { return Foundation::TextToLettersConverter::FormatValue(amount, 1); }

// "BlackJack 1.2M, Rewards 300K"
std::string SourcesText(const SimulatedDay& day, const std::string& currency) {
    // The amount stands first in the pair, so that sorting puts the greatest source in front.
    // Losses and zeros are left out.
    std::vector<std::pair<std::int64_t, std::string>> sources;
    if (const auto changes = day.Changes.find(currency); changes != day.Changes.end())
        for (const auto& [source, amount] : changes->second)
            if (amount > 0)
                sources.emplace_back(amount, source);
    std::ranges::sort(sources, std::greater());
    std::string text;
    for (const auto& [amount, source] : sources)
        text += fmt::format("{}{} {}", text.empty() ? "" : ", ", source, Short(amount));
    return text;
}

// Upgrades of 2, 0, 0, 1, 0 give waits of 0, 1, 2, 0, 1, so the longest is 2. Days with everything
// built neither add to a wait nor end it.
std::size_t LongestWait(const std::vector<SimulatedDay>& days) {
    std::size_t longest = 0, wait = 0;
    for (const SimulatedDay& day : days)
        if (!day.IsAllBuilt)
            longest = std::max(longest, wait = day.Upgrades() > 0 ? 0 : wait + 1);
    return longest;
}

}

// Read from the crowns that were booked for building, not from a counter of its own. A day without
// such an entry had none.
std::int64_t SimulatedDay::Upgrades() const {
    const auto crowns = Changes.find("crown");
    if (crowns == Changes.end())
        return 0;
    const auto upgrades = crowns->second.find("BuildMeta Upgrade");
    return upgrades == crowns->second.end() ? 0 : upgrades->second;
}

std::string CurveText(const std::vector<SimulatedDay>& days) {
    std::string text = fmt::format("{:>4}{:>7}{:>9}{:>9}{:>9}{:>8}{:>8}  {}\n", "day", "hands", "kingdom",
                                   "upgrades", "crowns", "coins", "energy", "won");
    std::string kingdoms;
    // No kingdom is known before the first day, so the one where the player starts gets its line
    // too, unless its number is 0.
    int number = 0, kingdom = 0;
    for (const SimulatedDay& day : days) {
        text += fmt::format("{:>4}{:>7}{:>9}{:>9}{:>9}{:>8}{:>8}  coins: {}; energy: {}\n", ++number,
                            day.Hands, day.Kingdom, day.Upgrades(), day.Crowns, Short(day.Coins), day.Energy,
                            SourcesText(day, "money"), SourcesText(day, "energy"));
        if (std::exchange(kingdom, day.Kingdom) != day.Kingdom)
            kingdoms += fmt::format("kingdom {} on day {}\n", kingdom, number);
    }
    const auto done = std::ranges::find_if(days, &SimulatedDay::IsAllBuilt);
    return text + kingdoms +
           (done == days.end() ? "not all built"
                               : fmt::format("all built on day {}", done - days.begin() + 1)) +
           fmt::format(", longest time without an upgrade: {} days\n", LongestWait(days));
}

}
