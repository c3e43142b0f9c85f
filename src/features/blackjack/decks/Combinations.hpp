#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/decks/Combination.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"

namespace Features::BlackJack {

struct ComboRewardConfig {
    static constexpr const char* FileName = "blackjack/ComboRewards";

    std::vector<Combination> ComboGroups;
};
BOOST_DESCRIBE_STRUCT(ComboRewardConfig, (), (ComboGroups))

// Knows the pairs that pay something of their own: those of the table, and those that features have added.
// One that could not pay is left out, with a line in the log.
class Combinations final : public engine::Object, public Markov::IRarePairs {
public:
    // A feature's pair, a configuration in its own folder. Once a program:
    //     Combinations::Add("picnic/Eights");
    static void Add(const char* config);
    static const std::vector<const char*>& AddedConfigs();

    Combinations();

    const std::vector<Combination>& All() const { return _combinations; }
    // None for a total.
    const Combination* Find(UniqueResultType result) const;
    // None for a card whose pair is nothing special.
    const Combination* Find(CardValueType card) const;
    // By the ids of a hand's first two cards; none when they pay nothing together.
    const Combination* Find(int id, int id2);
    // Whether its event runs, if it has one.
    bool IsOn(const Combination& combination) const;
    // Those that can be dealt now.
    std::vector<Markov::RarePair> GetRarePairs() const override;

private:
    void Take(Combination combination);
    // Why a pair could not pay what it promises; empty when it can.
    std::string MistakeIn(const Combination& combination) const;

    std::vector<Combination> _combinations;
    engine::Inject<IDeckDataService> _deckDataService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _contentService;
    Deck _deck;
};

}
