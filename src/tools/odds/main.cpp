#include "game/Features.hpp"
#include "tools/odds/FirstWeek.hpp"
#include "tools/odds/OddsReport.hpp"

#include <cstdlib>
#include <fmt/core.h>

// Plays decided hands and prints what they bring: run it after every change of a graph, a chance, a price or
// a payout.
//     odds [HANDS] [KINGDOM] [LEVEL]     100000 hands in kingdom 1 at level 1, when left out
//     odds week                          what a new player reaches in his first days
int main(int count, char** arguments) {
    const auto number = [&](int place, int usual) {
        return place < count ? std::max(1, std::atoi(arguments[place])) : usual;
    };
    Cardkeep::AddFeatures(); // they may bring pairs of their own
    try {
        if (count > 1 && std::string_view(arguments[1]) == "week") {
            fmt::print("{}", Tools::FirstWeek().Text());
            return EXIT_SUCCESS;
        }
        Tools::SimulatedTable table({.Kingdom = number(2, 1), .Level = number(3, 1)});
        fmt::print("{}", Tools::OddsReport(table, number(1, 100'000)).Text());
    } catch (const std::exception& error) {
        fmt::print(stderr, "{}\n", error.what());
        return EXIT_FAILURE;
    }
}
