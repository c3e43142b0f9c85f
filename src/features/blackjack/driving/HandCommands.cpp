#include "features/blackjack/driving/HandCommands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IScenesPreloader.hpp"
#include "boot/modes/GameModes.hpp"
#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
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

void PreLoadGame(Scope& project, const Combination& pair) {
    if (const auto* game = dynamic_cast<const Rewards::GameModeReward*>(pair.Reward.get()))
        project.Get<Boot::IScenesPreloader>().PreLoad(Boot::GameModes::Find(game->Mode)->SceneName);
}

Markov::BlackJackMarkovProcessData& Decide(Boot::GameModeStateMachine& table, UniqueResultType result) {
    auto& decided = *table.Resolve<Markov::BlackJackMarkovProcessData>();
    decided.CleanUp();
    decided.Result = result;
    return decided;
}

void DealHand(Scope& project, UniqueResultType result, int eventCards) {
    auto& table = TableOf(project);
    auto& hand = table.Resolve<CardsToDraw>()->Cards;
    if (hand.empty() || !table.Resolve<IBlackJackInputToUIService>()->CanInput())
        throw DriveError("the table doesn't wait for a tap");
    Decide(table, result).CountEventCards = eventCards;
    hand = table.Resolve<IBlackJackGameService>()->GetCardDeal();
    if (const Combination* pair = table.Resolve<Combinations>()->Find(result))
        PreLoadGame(project, *pair);
}

UniqueResultType ResultCalled(Driving::Driver::Words words, const char* question) {
    const auto result = words.empty() ? std::nullopt : TypeOf<UniqueResultType>().ValueOf(words[0]);
    if (!result)
        throw DriveError(question);
    return UniqueResultType(*result);
}

}

Markov::BlackJackMarkovProcessData& DealPair(Scope& project, UniqueResultType pair) {
    auto& table = TableOf(project);
    const Combination* combination = table.Resolve<Combinations>()->Find(pair);
    if (!combination)
        throw DriveError("no pair is called so");
    auto& decided = Decide(table, pair);
    const auto& deck = *table.Resolve<IDeckDataService>();
    const Deck cards = deck.CreateGameDeck();
    auto& hand = table.Resolve<CardsToDraw>()->Cards;
    hand.clear();
    for (const CardType color : {CardType::Blue, CardType::Green})
        hand.push_back(*cards.Find(deck.GetCardId(color, combination->ComboCard)));
    PreLoadGame(project, *combination);
    return decided;
}

void AddHandCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("pair NAME: the next hand is this pair, such as Nines, or one that a feature has added",
               [project](Driving::Driver::Words words) -> std::string {
                   DealPair(project(), ResultCalled(words, "which pair?"));
                   return {};
               });
    driver.Add(
        "hand RESULT [COUNT]: the next hand ends as Twenty, OverDraw or Nines, with so many cards of an "
        "event, once the table waits for a tap; those of a newcomer are set",
        [project](Driving::Driver::Words words) -> std::string {
            const int eventCards = words.size() > 1 ? Driving::NumberIn<int>(words[1]) : 0;
            DealHand(project(), ResultCalled(words, "which result?"), eventCards);
            return {};
        });
}

}
