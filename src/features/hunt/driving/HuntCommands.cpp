#include "features/hunt/driving/HuntCommands.hpp"

#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "features/blackjack/driving/HandCommands.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"

namespace Features::Hunt {

using namespace engine;

namespace {

void DealKings(Scope& project, bool hasMiss) {
    const int level = project.Get<Progression::IKingdomAdvancementDataService>().ClaimedLevel(
        Progression::KingdomAdvancementCardType::Royal_hunt);
    auto& decided = BlackJack::DealPair(project, BlackJack::UniqueResultType::Kings);
    decided.DuckHuntRewards =
        Balance::TableOf<Balance::DuckHuntRewardDataContainer>(project.Get<Balance::IGlobalBalanceService>())
            .GetReward(level)
            .Rewards;
    if (hasMiss) {
        decided.DuckHuntRewards.pop_back();
        decided.DuckHuntPercentPredictReward = 91.7;
    }
}

}

void AddHuntCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("kings [miss]: the next hand opens a hunt, in which every shot pays, or all but one",
               [project = std::move(project)](Driving::Driver::Words words) -> std::string {
                   DealKings(project(), !words.empty() && words[0] == "miss");
                   return {};
               });
}

}
