#pragma once

#include <fmt/format.h>

#include <cstdint>
#include <string>
#include <vector>

namespace Features::MiniGames {

// What a game answers to a tap on its bet: the new one or, for who can't choose yet, what the next one needs.
template <class Step>
std::string BetText(int bet, const std::vector<Step>& steps, std::int64_t balance,
                    const std::string& currency) {
    if (steps.size() < 2 || balance >= steps[1].Threshold)
        return fmt::format("x{}", bet);
    return fmt::format("x{} at {}<sprite={}>", steps[1].Multiplier, steps[1].Threshold, currency);
}

}
