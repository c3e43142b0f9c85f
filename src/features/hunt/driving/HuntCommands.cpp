#include "features/hunt/driving/HuntCommands.hpp"

#include "balance/DuckHuntRewardDataContainer.hpp"
#include "balance/IGlobalBalanceService.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IScenesPreloader.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/blackjack/states/CardsToDraw.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Hunt {

using namespace engine;
using BlackJack::CardType;
using Driving::DriveError;
using Progression::KingdomAdvancementCardType;

namespace {

void DealKings(Scope& project, bool hasMiss) {
    const auto& table = project.Get<Boot::IGameModesService>().BlackJack();
    if (!table)
        throw DriveError("there is no table yet");
    const int level = project.Get<Progression::IKingdomAdvancementDataService>().ClaimedLevel(
        KingdomAdvancementCardType::Royal_hunt);
    auto& decided = *table->Resolve<Markov::BlackJackMarkovProcessData>();
    decided.CleanUp();
    decided.Result = BlackJack::UniqueResultType::Kings;
    decided.DuckHuntRewards =
        Balance::TableOf<Balance::DuckHuntRewardDataContainer>(project.Get<Balance::IGlobalBalanceService>())
            .GetReward(level)
            .Rewards;
    if (hasMiss) {
        decided.DuckHuntRewards.pop_back();
        decided.DuckHuntPercentPredictReward = 91.7;
    }
    const auto& deck = *table->Resolve<BlackJack::IDeckDataService>();
    const BlackJack::Deck cards = deck.CreateGameDeck();
    auto& hand = table->Resolve<BlackJack::CardsToDraw>()->Cards;
    hand.clear();
    for (const CardType color : {CardType::Blue, CardType::Green})
        hand.push_back(*cards.Find(deck.GetCardId(color, BlackJack::CardValueType::King)));
    project.Get<Boot::IScenesPreloader>().PreLoad("DuckHuntPartyGameScene");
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
