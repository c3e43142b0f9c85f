#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/cards/CardData.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/rewards/HandPrize.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "rewards/wallet/IShieldsService.hpp"

namespace Features::BlackJack {

// The one place that knows what a hand pays.
class HandPrizes final : public engine::Object {
public:
    HandPrize Of(const std::vector<CardData>& cards) const;

private:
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
    engine::Inject<Markov::BlackJackMarkovProcessData> _processData;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _cards;
    engine::Inject<Raids::IFakePlayersService> _fakePlayersService;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
};

}
