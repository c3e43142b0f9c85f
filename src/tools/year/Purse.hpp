#pragma once

#include <cstdint>
#include <map>
#include <string>

namespace Tools {

// Amounts by their names, for currencies those of the server: {"money", 500}.
using Purse = std::map<std::string, std::int64_t>;

void Add(Purse& purse, const Purse& amounts, int times = 1);
// "500 money, -3 energy"
std::string TextOf(const Purse& purse);

}
