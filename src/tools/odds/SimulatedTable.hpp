#pragma once

#include "engine/scopes/Scope.hpp"
#include "features/blackjack/UniqueResultType.hpp"
#include "features/blackjack/decks/Deck.hpp"
#include "features/blackjack/rewards/HandPrizes.hpp"

#include <vector>

namespace Tools {

// The player who sits at a simulated table.
struct SimulatedPlayer {
    int Kingdom = 1;
    // The level of all features that pay.
    int Level = 1;
    int Bet = 1;
    bool HasLucky = false;
    int Shields = 0;
    int MaxShields = 3;

    int Attacks = 0;
    int Robberies = 0;
    // What the next robbery can take.
    std::int64_t NextSteal = 0;
};

struct SimulatedHand {
    Features::BlackJack::UniqueResultType Result{};
    std::vector<Features::BlackJack::CardData> Cards;
    int Value = 0;
    bool IsBonus = false; // it opened a game in another mode
    // Paid by the hand or by the mode that it opened.
    std::int64_t Coins = 0;
    std::int64_t Energy = 0;
};

// A blackjack table without server and views. Graphs, chances and tables are those of the game.
class SimulatedTable {
public:
    explicit SimulatedTable(SimulatedPlayer player);
    SimulatedTable(const SimulatedTable&) = delete;
    SimulatedTable& operator=(const SimulatedTable&) = delete;

    SimulatedHand Deal();
    // Where the services of the table can be found.
    engine::Scope& Scope() { return *_scope; }
    SimulatedPlayer& Player() { return _player; }

private:
    void PlayMode(const SimulatedHand& hand);
    void ChooseNextSteal();

    SimulatedPlayer _player;
    engine::OpenScope _scope;
    engine::Share<Features::BlackJack::HandPrizes> _prizes;
    Features::BlackJack::Deck _deck;
};

}
