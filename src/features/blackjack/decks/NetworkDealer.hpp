#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::BlackJack {

// Deals the cards that make the decided hand.
class NetworkDealer final : public engine::Object {
public:
    // The ids of the cards, in the order in which they are dealt.
    std::vector<int> GetHand();

private:
    std::vector<Card> FindCards();
    void ResetEventCards();

    engine::Inject<Markov::BlackJackMarkovProcessData> _blackJackMarkovProcessData;
    engine::Inject<ICombosCalculator> _combosCalculator;
    engine::Inject<Combinations> _combinations;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<IDeckDataService> _deckDataService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
};

}
