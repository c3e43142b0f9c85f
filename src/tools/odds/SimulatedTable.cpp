#include "tools/odds/SimulatedTable.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "engine/random/Random.hpp"
#include "features/blackjack/bets/BlackJackScoreContainer.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "features/blackjack/decks/NetworkDealer.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"
#include "markov/blackjack/BonusModeCoins.hpp"
#include "tools/odds/ContentBalance.hpp"
#include "tools/odds/SimulatedServices.hpp"

namespace Tools {

using namespace Features::BlackJack;
using Markov::BlackJackMarkovChain;
using Markov::BlackJackMarkovProcessData;

SimulatedTable::SimulatedTable(SimulatedPlayer player)
    : _player(player),
      _scope(engine::Scope::OpenRoot("SimulatedTable")) {
    Balance::BalanceTables::AddAll<BlackJackScoreContainer, Balance::GatesRobberyRewardsDataContainer,
                                   Features::HandEvents::CardEventProbabilitiesDataContainer>();
    InstallDecks(*_scope);
    _scope->Bind<ContentBalance, Balance::IGlobalBalanceService>();
    _scope->Bind<Rewards::Wallet>();
    _scope->Bind<SimulatedLuck, Rewards::ILuckyService>(&_player);
    _scope->Bind<SimulatedShields, Rewards::IShieldsService>(&_player);
    _scope->Bind<SimulatedBet, IDeckLevelsService>(&_player);
    _scope->Bind<SimulatedKingdom, Features::Kingdom::IBiomeService>(&_player);
    _scope->Bind<SimulatedCards, Features::Progression::IKingdomAdvancementDataService>(&_player);
    _scope->Bind<SimulatedVictims, Features::Raids::IFakePlayersService>(&_player);
    _scope->Bind<SimulatedHistory, Features::Player::IPlayerService>(&_player);
    _scope->Get<ICombosCalculator>().Initialize();
    _scope->Get<Rewards::ILuckyService>().SetupCardsProbabilities();
    _deck = _scope->Get<IDeckDataService>().CreateGameDeck();
    ChooseNextSteal();
}

SimulatedHand SimulatedTable::Deal() {
    _scope->Get<BlackJackMarkovChain>().Process();
    SimulatedHand hand{.Result = _scope->Get<BlackJackMarkovProcessData>().Result};
    for (const int id : _scope->Get<NetworkDealer>().GetHand())
        hand.Cards.push_back(*_deck.Find(id));
    Hand cards;
    cards.AddToHand(hand.Cards);
    hand.Value = ResultCalculator(cards).GetResult();

    // The result states count a hand's coins so, whatever they pay in the end.
    const std::int64_t coins = CoinsOf(hand.Value);
    _scope->Get<BlackJackMarkovProcessData>().CoinCap += hand.Value == 21 ? 2 * coins : coins;
    hand.Coins = hand.Result < UniqueResultType::Jacks ? coins * _player.Bet : PlayMode(hand.Result);
    return hand;
}

std::int64_t SimulatedTable::CoinsOf(int score) {
    const auto* table = _scope->Get<Balance::IGlobalBalanceService>().Get<BlackJackScoreContainer>();
    const ScoreRewardData* row = table->Get(_player.Level, score);
    return row ? std::stoll(row->Money) : 0;
}

std::int64_t SimulatedTable::PlayMode(UniqueResultType result) {
    auto& data = _scope->Get<BlackJackMarkovProcessData>();
    const std::int64_t coins =
        _player.Bet * Markov::BonusModeCoins(data, _scope->Get<Balance::IGlobalBalanceService>(),
                                             _player.Level, _player.NextSteal);
    if (result == UniqueResultType::Jacks)
        ++_player.Attacks;
    if (result == UniqueResultType::Queens) {
        ++_player.Robberies;
        ChooseNextSteal();
    }
    data.CoinCap += coins;
    return coins;
}

void SimulatedTable::ChooseNextSteal() {
    constexpr int step = 8000; // robberies take round sums
    const auto& row = _scope->Get<Balance::IGlobalBalanceService>()
                          .Get<Balance::GatesRobberyRewardsDataContainer>()
                          ->GetRewardByCardLevel(_player.Level);
    _player.NextSteal = std::int64_t(step) * engine::Random::Shared().Integer(int(row.MinReward / step),
                                                                              int(row.MaxReward / step) + 1);
}

}
