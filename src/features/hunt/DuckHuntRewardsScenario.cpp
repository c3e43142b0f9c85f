#include "features/hunt/DuckHuntRewardsScenario.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

namespace Features::Hunt {

using Foundation::CollectionExtensions;

namespace {

// Whatever the tables say, each shot has its entry.
DuckHuntRewardsScenario Complete(DuckHuntRewardsScenario scenario) {
    scenario.resize(shotsOfAHunt);
    return scenario;
}

}

DuckHuntRewardsScenario ScenarioOfHand(const std::vector<std::int64_t>& rewards, double percent) {
    DuckHuntRewardsScenario scenario(rewards.begin(), rewards.end());
    if (percent < 100) {
        scenario.emplace_back();
        CollectionExtensions::Shuffle(scenario);
    }
    return Complete(std::move(scenario));
}

DuckHuntRewardsScenario ScenarioOfCard(const std::vector<std::int64_t>& rewards) {
    DuckHuntRewardsScenario scenario(rewards.begin(), rewards.end());
    CollectionExtensions::Shuffle(scenario);
    if (!scenario.empty())
        scenario.emplace(scenario.begin() + 1);
    return Complete(std::move(scenario));
}

}
