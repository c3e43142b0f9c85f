#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Markov {

void BlackJackMarkovProcessData::CleanUp() {
    BlackJackMarkovProcessData fresh;
    fresh.IsMiniGameOwed = IsMiniGameOwed;
    fresh.HasEnergyCards = HasEnergyCards;
    fresh.IsDropMagicNumber = IsDropMagicNumber;
    fresh.EnergyCap = EnergyCap;
    fresh.CoinCap = CoinCap;
    fresh.EventBarCap = EventBarCap;
    *this = std::move(fresh);
}

void BlackJackMarkovProcessData::CleanUpCap() {
    EnergyCap = 0;
    CoinCap = 0;
    EventBarCap = 0;
}

}
