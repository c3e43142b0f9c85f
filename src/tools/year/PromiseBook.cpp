/*
 * Keeps a page for each promised name and compares it with what was paid. Promise opens or reopens
 * a page as in the air; NoteCalm and NoteKill settle what is still in the air as safe or
 * uncertain, and Pay adds to a page and makes it safe. SeeBag keeps the most that an event held,
 * and Differences sets both pages and bags against each other.
 */
#include "tools/year/PromiseBook.hpp"

#include <algorithm>
#include <fmt/format.h>
#include <utility>

namespace Tools {

namespace {

bool IsNothing(const Purse& purse) {
    return std::ranges::all_of(purse, [](const auto& each) { return each.second == 0; });
}

// Turns the listed currencies into money and leaves them at 0: 3 balls at 10 coins each become 30
// money.
Purse InCoins(Purse purse, const Purse& coinsFor) {
    for (const auto& [currency, coins] : coinsFor)
        purse["money"] += coins * std::exchange(purse[currency], 0);
    return purse;
}

}

void PromiseBook::Promise(const std::string& name, const Purse& amounts) {
    Page& page = _pages[name];
    page.Promised.push_back(amounts);
    page.Standing = Standing::InTheAir;
}

bool PromiseBook::Pay(std::string name, const Purse& amounts, const Purse& coinsFor) {
    auto page = _pages.find(name);
    // Cuts from the last hyphen until a page fits, so "kingdom 3-2" is tried whole before "kingdom
    // 3", and the longest name with a page wins.
    while (page == _pages.end() && name.contains('-')) {
        name.resize(name.rfind('-'));
        page = _pages.find(name);
    }
    if (page == _pages.end())
        return false;
    Add(page->second.Paid, amounts);
    page->second.CoinsFor = coinsFor;
    page->second.Standing = Standing::Safe;
    return true;
}

void PromiseBook::SeeBag(const std::string& beginning, const Purse& content) {
    // What has already left the bag counts as well, so moving 5 from the bag to a promise keeps
    // the sum. The most never falls.
    Purse owned = PromisedUnder(beginning);
    Add(owned, content);
    for (const auto& [currency, amount] : owned) {
        std::int64_t& most = _bags[beginning][currency];
        most = std::max(most, amount);
    }
}

void PromiseBook::NoteCalm() { ChangeStanding(Standing::InTheAir, Standing::Safe); }
void PromiseBook::NoteKill() { ChangeStanding(Standing::InTheAir, Standing::Uncertain); }

void PromiseBook::ChangeStanding(Standing from, Standing to) {
    for (auto& [name, page] : _pages)
        if (page.Standing == from)
            page.Standing = to;
}

bool PromiseBook::AddsUp(const Page& page) {
    // One promised version has to match the payment in full, either as it stands or in coins;
    // parts of two versions don't count. Paid 300 against promises of 500 and 300 leaves 200 and
    // 0, which adds up.
    return page.Standing == Standing::Uncertain || std::ranges::any_of(page.Promised, [&](Purse rest) {
               Add(rest, page.Paid, -1);
               return IsNothing(rest) || IsNothing(InCoins(rest, page.CoinsFor));
           });
}

Purse PromiseBook::PromisedUnder(const std::string& beginning) const {
    Purse promised;
    // The map is sorted, so names with the same beginning lie side by side and the walk can stop
    // at the first that differs.
    for (auto page = _pages.lower_bound(beginning);
         page != _pages.end() && page->first.starts_with(beginning); ++page)
        if (page->second.Standing != Standing::Uncertain)
            Add(promised, page->second.Promised.back());
    return promised;
}

std::vector<std::string> PromiseBook::Differences() const {
    std::vector<std::string> differences;
    for (const auto& [name, page] : _pages)
        if (!AddsUp(page))
            differences.push_back(fmt::format("{}: promised {}, paid {}", name, TextOf(page.Promised.back()),
                                              TextOf(page.Paid)));
    for (const auto& [beginning, most] : _bags) {
        // A copy, since looking up a currency that never came out adds it with 0.
        Purse left = PromisedUnder(beginning);
        if (std::ranges::any_of(most, [&left](const auto& each) { return left[each.first] < each.second; }))
            differences.push_back(
                fmt::format("{}: the bag had {}, and gave {}", beginning, TextOf(most), TextOf(left)));
    }
    return differences;
}

}
