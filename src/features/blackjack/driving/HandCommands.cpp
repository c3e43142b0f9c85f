#include "features/blackjack/driving/HandCommands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IScenesPreloader.hpp"
#include "boot/modes/GameModes.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/decks/Combinations.hpp"

namespace Features::BlackJack {

using namespace engine;
using Driving::DriveError;

namespace {

Boot::GameModeStateMachine& TableOf(Scope& project) {
    const auto& table = project.Get<Boot::IGameModesService>().BlackJack();
    if (!table)
        throw DriveError("there is no table yet");
    return *table;
}

Markov::BlackJackMarkovProcessData& Deal(Boot::GameModeStateMachine& table, UniqueResultType result,
                                         std::initializer_list<CardValueType> values) {
    auto& decided = *table.Resolve<Markov::BlackJackMarkovProcessData>();
    decided.CleanUp();
    decided.Result = result;
    const auto& deck = *table.Resolve<IDeckDataService>();
    const Deck cards = deck.CreateGameDeck();
    auto& hand = table.Resolve<CardsToDraw>()->Cards;
    hand.clear();
    for (const CardValueType value : values)
        hand.push_back(*cards.Find(deck.GetCardId(hand.empty() ? CardType::Blue : CardType::Green, value)));
    return decided;
}

}

Markov::BlackJackMarkovProcessData& DealPair(Scope& project, UniqueResultType pair) {
    Boot::GameModeStateMachine& table = TableOf(project);
    const Combination* combination = table.Resolve<Combinations>()->Find(pair);
    if (!combination)
        throw DriveError("no pair is called so");
    auto& decided = Deal(table, pair, {combination->ComboCard, combination->ComboCard});
    if (const auto* game = dynamic_cast<const Rewards::GameModeReward*>(combination->Reward.get()))
        project.Get<Boot::IScenesPreloader>().PreLoad(Boot::GameModes::Find(game->Mode)->SceneName);
    return decided;
}

void AddHandCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("pair NAME: the next hand is this pair, such as Nines, or one that a feature has added",
               [project](Driving::Driver::Words words) -> std::string {
                   const auto pair =
                       words.size() == 1 ? TypeOf<UniqueResultType>().ValueOf(words[0]) : std::nullopt;
                   if (!pair)
                       throw DriveError("which pair?");
                   DealPair(project(), UniqueResultType(*pair));
                   return {};
               });
    driver.Add("lost: the next hand is over 21", [project](Driving::Driver::Words) -> std::string {
        Deal(TableOf(project()), UniqueResultType::OverDraw,
             {CardValueType::Ten, CardValueType::Nine, CardValueType::Five});
        return {};
    });
}

}
