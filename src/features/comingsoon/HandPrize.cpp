#include "features/comingsoon/HandPrize.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "markov/blackjack/BonusModeCoins.hpp"
#include "rewards/kinds/GameModeType.hpp"
#include "tools/api/SimulationGameModeData.hpp"

#include <map>

namespace Features::ComingSoon {

using BlackJack::UniqueResultType;
using Foundation::MetaDataCreator;
using Progression::KingdomAdvancementCardType;
using Rewards::GameModeType;

namespace {

struct Game {
    GameModeType Mode;
    KingdomAdvancementCardType Card; // whose level decides how much it pays
};

const std::map<UniqueResultType, Game> games{
    {UniqueResultType::Jacks, {GameModeType::BiomeAttack, KingdomAdvancementCardType::Attack}},
    {UniqueResultType::Queens, {GameModeType::GatesRobbery, KingdomAdvancementCardType::Raids}},
    {UniqueResultType::Kings, {GameModeType::DuckHunt, KingdomAdvancementCardType::Royal_hunt}},
};

}

std::int64_t HandPrize::Take() {
    const auto& table = _gameModesService->BlackJack();
    auto* hand = table ? table->Resolve<Markov::BlackJackMarkovProcessData>() : nullptr;
    const auto game = hand ? games.find(hand->Result) : games.end();
    if (game == games.end())
        return 0;
    const int level = _cards->ClaimedLevel(game->second.Card);
    const auto& robbery = Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(*_globalBalanceService);
    const auto& bet = *table->Resolve<BlackJack::IDeckLevelsService>();
    const std::int64_t coins = bet.GetMultipliedValue(Markov::BonusModeCoins(
        *hand, *_globalBalanceService, level, robbery.GetRewardByCardLevel(level).MinReward));
    hand->CleanUp(); // a hand is paid once
    hand->CoinCap += coins;
    const std::string mode = engine::NameOf(game->second.Mode);
    _wallet->Money.Add(coins, MetaDataCreator::Create(mode, "Result"));
    auto record = std::make_shared<Tools::SimulationGameModeData>();
    record->Description = "GameMode " + mode;
    record->RewardAmount = coins;
    record->Bet = int(bet.GetMultiplier());
    _gameSimulator->AddLog(std::move(record));
    return coins;
}

}
