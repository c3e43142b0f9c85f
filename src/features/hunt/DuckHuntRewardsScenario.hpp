#pragma once

#include <cstdint>
#include <deque>
#include <optional>
#include <vector>

namespace Features::Hunt {

// The coins of one shot, before the bet; none for a miss.
using DuckHuntShotReward = std::optional<std::int64_t>;

// What the shots of a hunt pay, one after the other. It is complete before the first of them: the aim chooses
// the duck that shows it, nothing else.
using DuckHuntRewardsScenario = std::deque<DuckHuntShotReward>;

constexpr int shotsOfAHunt = 4;

// As it was decided together with the hand. Below a hundred percent one shot, any of them, misses.
DuckHuntRewardsScenario ScenarioOfHand(const std::vector<std::int64_t>& rewards, double percent);
// For a visit to which no hand has led, from the row of the player's card. The second shot misses.
DuckHuntRewardsScenario ScenarioOfCard(const std::vector<std::int64_t>& rewards);

}
