/*
 * Adds purses name by name, or subtracts them with times at -1, and writes them in the order of
 * names without zero amounts.
 */
#include "tools/year/Purse.hpp"

#include <fmt/format.h>

namespace Tools {

void Add(Purse& purse, const Purse& amounts, int times) {
    for (const auto& [name, amount] : amounts)
        purse[name] += times * amount;
}

std::string TextOf(const Purse& purse) {
    std::string text;
    for (const auto& [name, amount] : purse)
        if (amount != 0)
            text += fmt::format("{}{} {}", text.empty() ? "" : ", ", amount, name);
    return text.empty() ? "nothing" : text;
}

}
