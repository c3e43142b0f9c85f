#include "features/blackjack/decks/DecksInstaller.hpp"

#include "boot/start/StartPlan.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/decks/CombosCalculator.hpp"
#include "features/blackjack/decks/DeckDataService.hpp"
#include "features/blackjack/decks/DeckLevelsService.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/decks/NetworkDealer.hpp"
#include "markov/blackjack/BalanceSaveLoadService.hpp"
#include "markov/blackjack/BlackJackOutcomesInstaller.hpp"

namespace Features::BlackJack {

void InstallDeckStorage(engine::Scope& projectScope) {
    projectScope.Bind<DecksSaveLoadService, IDecksSaveLoadService>();
    projectScope.Bind<DeckStorage>();
    projectScope.Bind<Markov::BalanceSaveLoadService, Markov::IBalanceSaveLoadService>();
    auto& start = projectScope.Get<Boot::StartPlan>();
    start.AddSave<DecksSaveLoadService, DeckStorage>();
    start.AddSave<Markov::BalanceSaveLoadService>();
}

void InstallDecks(engine::Scope& tableScope) {
    Markov::InstallBlackJackOutcomes(tableScope);
    tableScope.Bind<DeckLevelsService, IDeckLevelsService>();
    tableScope.Bind<DeckDataService, IDeckDataService>();
    tableScope.Bind<CombosCalculator, ICombosCalculator>();
    tableScope.Bind<Combinations, Markov::IRarePairs>();
    tableScope.Bind<ScoreCounter>();
    tableScope.Bind<NetworkDealer>();
}

}
