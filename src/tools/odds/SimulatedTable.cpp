/*
 * Deals hands by the game's own rules for a player who is only a record. The constructor fills a
 * scope with the dealing classes, the balance from the content and the simulated services, which
 * all look at _player. Deal lets the Markov chain decide a result, turns the dealt ids into cards,
 * prices them and adds the coins to the chain's CoinCap, so each hand can influence the next. A
 * bonus hand is then played out in PlayMode, which changes the record.
 */
#include "tools/odds/SimulatedTable.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "engine/random/Random.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "features/blackjack/decks/NetworkDealer.hpp"
#include "features/blackjack/rewards/BlackJackRewardsService.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "tools/odds/ContentBalance.hpp"
#include "tools/odds/SimulatedBet.hpp"
#include "tools/odds/SimulatedCards.hpp"
#include "tools/odds/SimulatedHistory.hpp"
#include "tools/odds/SimulatedKingdom.hpp"
#include "tools/odds/SimulatedLuck.hpp"
#include "tools/odds/SimulatedShields.hpp"
#include "tools/odds/SimulatedVictims.hpp"

namespace Tools {

using namespace Features::BlackJack;
using Markov::BlackJackMarkovChain;
using Markov::BlackJackMarkovProcessData;

SimulatedTable::SimulatedTable(SimulatedPlayer player)
    : _player(player),
      _scope(engine::Scope::OpenRoot("SimulatedTable")) {
    Balance::BalanceTables::AddAll<BlackJackScoreContainer, Balance::GatesRobberyRewardsDataContainer,
                                   Features::EventBar::CardEventProbabilitiesDataContainer>();
    // Bindings come first, as the Get calls further down ask the scope for them.
    InstallDecks(*_scope);
    _scope->Bind<ContentBalance, Balance::IGlobalBalanceService>();
    _scope->Bind<Rewards::Wallet>();
    // The services get the address of the table's own copy, not of the argument, so changes made
    // through Player() reach them.
    _scope->Bind<SimulatedLuck, Rewards::ILuckyService>(&_player);
    _scope->Bind<SimulatedShields, Rewards::IShieldsService>(&_player);
    _scope->Bind<SimulatedBet, IDeckLevelsService>(&_player);
    _scope->Bind<SimulatedKingdom, Features::Kingdom::IBiomeService>(&_player);
    _scope->Bind<SimulatedCards, Features::Progression::IKingdomAdvancementDataService>(&_player);
    _scope->Bind<SimulatedVictims, Features::Raids::IFakePlayersService>(&_player);
    _scope->Bind<SimulatedHistory, Features::Player::IPlayerService>(&_player);
    _scope->Bind<Rewards::RewardTypeExtensions>();
    _scope->Bind<BlackJackRewardsService, IRewardsService>();
    _prizes = _scope->Create<HandPrizes>();
    _scope->Get<ICombosCalculator>().Initialize();
    // Uses the HasLucky that the player starts with.
    _scope->Get<Rewards::ILuckyService>().SetupCardsProbabilities();
    _deck = _scope->Get<IDeckDataService>().CreateGameDeck();
    // Comes last because it needs the balance; it gives the first robbery a sum before any hand is
    // dealt.
    ChooseNextSteal();
}

SimulatedHand SimulatedTable::Deal() {
    // Must run first: the result and the hand read below are those of this step.
    _scope->Get<BlackJackMarkovChain>().Process();
    SimulatedHand hand{.Result = _scope->Get<BlackJackMarkovProcessData>().Result};
    for (const int id : _scope->Get<NetworkDealer>().GetHand())
        hand.Cards.push_back(*_deck.Find(id));
    const HandPrize prize = _prizes->Of(hand.Cards);
    hand.Value = prize.Value;
    hand.Coins = prize.Coins;
    hand.Energy = prize.Energy;
    // OddsReport takes the growth of CoinCap over a deal as the hand's coins, so the additions
    // must happen within Deal.
    _scope->Get<BlackJackMarkovProcessData>().CoinCap += prize.CountedCoins();
    hand.IsBonus = prize.Outcome == HandOutcome::Game;
    if (hand.IsBonus)
        PlayMode(hand);
    return hand;
}

// Plays a bonus at once, without a scene: the counters go up and the coins are booked.
void SimulatedTable::PlayMode(const SimulatedHand& hand) {
    if (hand.Result == UniqueResultType::Jacks)
        ++_player.Attacks;
    if (hand.Result == UniqueResultType::Queens) {
        ++_player.Robberies;
        // The hand already holds its coins, so the new sum is for a later robbery.
        ChooseNextSteal();
    }
    _scope->Get<BlackJackMarkovProcessData>().CoinCap += hand.Coins;
}

void SimulatedTable::ChooseNextSteal() {
    constexpr int step = 8000; // robberies take round sums
    const auto& row = _scope->Get<Balance::IGlobalBalanceService>()
                          .Get<Balance::GatesRobberyRewardsDataContainer>()
                          ->GetRewardByCardLevel(_player.Level);
    // The draw is made in steps and then scaled: a row from 16000 to 40000 gives the bounds 2 and
    // 5 + 1, and a draw of 3 means 24000. The level is read now, so a later rise counts from the
    // next choice on.
    _player.NextSteal = std::int64_t(step) * engine::Random::Shared().Integer(int(row.MinReward / step),
                                                                              int(row.MaxReward / step) + 1);
}

}
