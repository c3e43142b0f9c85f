#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Markov {

// What the bonus mode that a pair opens pays at the lowest bet, by what was decided about it; nothing for
// another pair. The loot is all that a robbery could find.
std::int64_t BonusModeCoins(Features::BlackJack::UniqueResultType pair,
                            const BlackJackMarkovProcessData& data, Balance::IGlobalBalanceService& balance,
                            int cardLevel, std::int64_t loot);

}
