#include "features/hunt/DuckHuntPayment.hpp"

#include "balance/DuckHuntRewardDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

namespace Features::Hunt {

using namespace engine;
using Foundation::MetaDataCreator;
using Progression::KingdomAdvancementCardType;

void DuckHuntPayment::Begin() {
    const auto& table = *_gameModesService->BlackJack();
    auto& games = *table.Resolve<BlackJack::IWonGameService>();
    _runtimeService->WonGame = games.Take();
    _runtimeService->Bet = games.VisitBet();
    if (const auto& wonGame = _runtimeService->WonGame) {
        const auto& decided = *table.Resolve<Markov::BlackJackMarkovProcessData>();
        _runtimeService->RewardsScenario =
            ScenarioOfHand(decided.DuckHuntRewards, decided.DuckHuntPercentPredictReward);
    } else {
        _runtimeService->RewardsScenario = ScenarioOfCard(RewardsOfCard());
    }
}

std::vector<std::int64_t> DuckHuntPayment::RewardsOfCard() const {
    return Balance::TableOf<Balance::DuckHuntRewardDataContainer>(*_globalBalanceService)
        .GetReward(_cards->ClaimedLevel(KingdomAdvancementCardType::Royal_hunt))
        .Rewards;
}

DuckHuntCoins DuckHuntPayment::Count() const {
    const std::int64_t withBet = _runtimeService->Reward() * _runtimeService->Bet;
    if (const auto& wonGame = _runtimeService->WonGame)
        return {withBet, wonGame->Coins};
    return {withBet, Boosters::WithGoldenMadness(_globalBoosterService.Find(), withBet)};
}

DuckHuntCoins DuckHuntPayment::Pay() {
    const DuckHuntCoins coins = Count();
    if (!_runtimeService->WonGame && coins.Paid > 0)
        Foundation::Tolerate<Log::Network>(
            "The coins of a hunt were refused:",
            _wallet->Money.Add(coins.Paid, MetaDataCreator::Create("DuckHunt", "Result")));
    _gameModesService->BlackJack()->Resolve<BlackJack::IWonGameService>()->Report(
        Rewards::GameModeType::DuckHunt, _runtimeService->Bet, coins.Paid);
    return coins;
}

}
