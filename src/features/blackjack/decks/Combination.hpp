#pragma once

#include "features/blackjack/UniqueResultType.hpp"
#include "features/blackjack/cards/Card.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "markov/blackjack/IRarePairs.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::BlackJack {

// Two cards of one rank that pay something of their own, from the decision to the reward.
struct Combination {
    // How the odds name it. A feature's own name has to be known: Foundation::AddOwnName<UniqueResultType>.
    UniqueResultType Result{};
    CardValueType ComboCard{};
    // Coins, energy, shields or a game in another mode.
    Rewards::SharedReward Reward;
    // The timed content with which it comes and goes. A game without one follows the event of its mode.
    std::optional<GlobalEvents::ContentType> Event;
    // How often it comes. None for one that the graph of the odds draws by a node of its own.
    std::optional<Markov::MeanChances> Chances;
};
BOOST_DESCRIBE_STRUCT(Combination, (), (Result, ComboCard, Reward, Event, Chances))

}
