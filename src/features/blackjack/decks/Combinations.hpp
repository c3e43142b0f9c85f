#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/decks/Combination.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"

namespace Features::BlackJack {

struct ComboRewardConfig {
    static constexpr const char* FileName = "blackjack/ComboRewards";

    std::vector<Combination> ComboGroups;
};
BOOST_DESCRIBE_STRUCT(ComboRewardConfig, (), (ComboGroups))

// Knows the pairs that pay something of their own: those of the table, and those that features have added.
class Combinations final : public engine::Object, public Markov::IRarePairs {
public:
    // A feature's pair, a configuration in its own folder. Once a program:
    //     Combinations::Add("picnic/Eights");
    static void Add(const char* config);

    Combinations();

    const std::vector<Combination>& All() const { return _combinations; }
    // None for a total.
    const Combination* Find(UniqueResultType result) const;
    // By the ids of a hand's first two cards; none when they pay nothing together.
    const Combination* Find(int id, int id2);
    std::vector<Markov::RarePair> GetRarePairs() const override;

private:
    void Take(Combination combination);

    std::vector<Combination> _combinations;
    engine::Inject<IDeckDataService> _deckDataService;
    Deck _deck;
};

}
