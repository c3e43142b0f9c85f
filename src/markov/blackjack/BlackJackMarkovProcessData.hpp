#pragma once

#include "engine/reflection/Reflection.hpp"
#include "features/blackjack/UniqueResultType.hpp"

#include <cstdint>
#include <vector>

namespace Markov {

// What is decided about the next hand, and what was staked and paid since the last kingdom began.
struct BlackJackMarkovProcessData {
    Features::BlackJack::UniqueResultType Result = Features::BlackJack::UniqueResultType::Sixteen;
    bool HasMiniGame = false;
    // One was drawn when the budget had no room for it. It comes with the first hand that has.
    bool IsMiniGameOwed = false;
    bool HasShieldsCards = false;
    // Stays from hand to hand until nines are decided again.
    bool HasEnergyCards = false;
    // One that a feature has added.
    bool HasRarePair = false;
    bool HasEventsCards = false;
    bool IsDropMagicNumber = false;
    int CountEventCards = 0;

    // What the bonus mode will pay: whether a shield stops the attack, and the shares in percent.
    bool IsShieldAttackScenario = false;
    float RobberyPercentPredictReward = 100;
    double DuckHuntPercentPredictReward = 100;
    std::vector<std::int64_t> DuckHuntRewards;

    // Energy staked, money paid, and points promised by event cards.
    std::int64_t EnergyCap = 0;
    std::int64_t CoinCap = 0;
    double EventBarCap = 0;

    // Forgets the last hand.
    void CleanUp();
    void CleanUpCap();
};

}
