#pragma once

#include <cstdint>
#include <string>

namespace Foundation {

// What a game answers to a tap on its bet.
std::string BetText(std::int64_t bet);
// The same for who can't choose yet: the next bet, and how much of the currency it needs.
std::string BetToComeText(std::int64_t bet, std::int64_t needed, const std::string& currency);

}
