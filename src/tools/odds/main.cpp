#include "tools/odds/OddsReport.hpp"

#include <cstdlib>
#include <fmt/core.h>

// Plays decided hands and prints what they bring: run it after every change of a graph, a chance or a payout.
//     odds [HANDS] [KINGDOM] [LEVEL]     100000 hands in kingdom 1 at level 1, when left out
int main(int count, char** arguments) {
    const auto number = [&](int place, int usual) {
        return place < count ? std::max(1, std::atoi(arguments[place])) : usual;
    };
    try {
        Tools::SimulatedTable table({.Kingdom = number(2, 1), .Level = number(3, 1)});
        const Tools::OddsReport report(table, number(1, 100'000));
        fmt::print("{}", report.Text());
    } catch (const std::exception& error) {
        fmt::print(stderr, "{}\n", error.what());
        return EXIT_FAILURE;
    }
}
