#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Markov {

// What the bonus mode of the decided hand pays at the lowest bet; nothing for a hand without one. The loot is
// all that a robbery could find.
std::int64_t BonusModeCoins(const BlackJackMarkovProcessData& data, Balance::IGlobalBalanceService& balance,
                            int cardLevel, std::int64_t loot);

}
