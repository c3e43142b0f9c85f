#pragma once

#include "foundation/text/BetText.hpp"

#include <vector>

namespace Features::MiniGames {

// The bet or, for a balance that offers only the first one, what the second needs.
template <class Step>
std::string BetText(int bet, const std::vector<Step>& steps, std::int64_t balance,
                    const std::string& currency) {
    return steps.size() < 2 || balance >= steps[1].Threshold
               ? Foundation::BetText(bet)
               : Foundation::BetToComeText(steps[1].Multiplier, steps[1].Threshold, currency);
}

}
