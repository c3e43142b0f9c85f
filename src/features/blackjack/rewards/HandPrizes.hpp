#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/CardData.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/rewards/HandPrize.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "rewards/wallet/IShieldsService.hpp"

namespace Features::BlackJack {

// The one place that knows what a hand pays.
class HandPrizes final : public engine::Object {
public:
    HandPrize Of(const std::vector<CardData>& cards) const;

private:
    void BookTotal(HandPrize& prize) const;
    void BookFold(HandPrize& prize) const;
    void BookCoins(HandPrize& prize, std::int64_t coins) const;
    void BookTwentyOne(HandPrize& prize) const;
    void Book(const Combination& pair, HandPrize& prize) const;
    void BookGame(const Combination& pair, HandPrize& prize) const;
    void CountShields(HandPrize& prize) const;
    // Of a game in another mode, as it was decided with the hand.
    std::int64_t GameCoins(const Combination& pair) const;

    engine::Inject<IRewardsService> _rewardsService;
    engine::Inject<Combinations> _combinations;
    engine::Inject<IDeckLevelsService> _deckLevelsService;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<engine::Scope> _table;
};

}
