#include "features/blackjack/rewards/HandPrizes.hpp"

#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"
#include "markov/blackjack/BonusModeCoins.hpp"

#include <map>

namespace Features::BlackJack {

using namespace Rewards;
using Progression::KingdomAdvancementCardType;

namespace {

struct WonBy {
    UniqueResultType Pair;
    KingdomAdvancementCardType Card; // its level decides how much the game pays
};
const std::map<GameModeType, WonBy> games{
    {GameModeType::BiomeAttack, {UniqueResultType::Jacks, KingdomAdvancementCardType::Attack}},
    {GameModeType::GatesRobbery, {UniqueResultType::Queens, KingdomAdvancementCardType::Raids}},
    {GameModeType::DuckHunt, {UniqueResultType::Kings, KingdomAdvancementCardType::Royal_hunt}},
};

int ValueOf(const std::vector<CardData>& cards) {
    std::vector<CardValue> values;
    for (const CardData& card : cards)
        values.push_back(card.CardValue);
    return ResultCalculator::GetResult(values);
}

}

HandPrize HandPrizes::Of(const std::vector<CardData>& cards) const {
    const int value = ValueOf(cards);
    HandPrize prize{.Value = value,
                    .Score = _rewardsService->GetScoreReward(value),
                    .Additional = AdditionalReward(cards, value),
                    .Bet = _deckLevelsService->GetMultiplier()};
    const RewardBase* additional = prize.Additional.get();
    if (!prize.Score) {
        auto* table = _runtimeService.Find();
        prize.FoldCurrency = table && table->FoldButton() ? prize.Bet : 0;
    } else if (const auto* game = dynamic_cast<const GameModeReward*>(additional))
        prize.Coins = Boosters::WithGoldenMadness(
            _globalBoosterService.Find(), _deckLevelsService->GetMultipliedValue(GameCoins(game->Mode)));
    else if (dynamic_cast<const EnergyReward*>(additional))
        prize.Energy = _deckLevelsService->GetMultipliedValue(additional->Value());
    else if (dynamic_cast<const ShieldsReward*>(additional))
        CountShields(prize);
    else {
        std::int64_t coins = 0;
        if (!dynamic_cast<const BlackJackReward*>(additional)) // that takes the place of the hand's coins
            coins += prize.Score->Reward->MoneyRewardAmount;
        if (const auto* money = dynamic_cast<const MoneyReward*>(additional))
            coins += money->MoneyRewardAmount;
        prize.Coins = _deckLevelsService->GetMultipliedValue(coins);
    }
    return prize;
}

SharedReward HandPrizes::AdditionalReward(const std::vector<CardData>& cards, int value) const {
    if (value == ResultCalculator::MaxResult) {
        const auto score = _rewardsService->GetScoreReward(value);
        return score ? std::make_shared<BlackJackReward>(score->Reward->MoneyRewardAmount) : nullptr;
    }
    return cards.size() == 2 ? _rewardsService->GetComboReward(cards[0].CardId, cards[1].CardId) : nullptr;
}

// Those for which there is no room become energy.
void HandPrizes::CountShields(HandPrize& prize) const {
    const std::int64_t won = _deckLevelsService->GetMultipliedValue(prize.Additional->Value());
    const std::int64_t room =
        std::max<std::int64_t>(_shieldsService->MaxShield() - _shieldsService->Shields().Value(), 0);
    prize.Shields = std::min(won, room);
    prize.Energy = won - prize.Shields;
}

std::int64_t HandPrizes::GameCoins(GameModeType mode) const {
    const auto game = games.find(mode);
    if (game == games.end())
        return 0;
    const int level = _cards->ClaimedLevel(game->second.Card);
    auto* victims = _fakePlayersService.Find();
    const std::int64_t loot =
        victims ? victims->CountStealMoney()
                : Balance::TableOf<Balance::GatesRobberyRewardsDataContainer>(*_globalBalanceService)
                      .GetRewardByCardLevel(level)
                      .MinReward;
    return Markov::BonusModeCoins(game->second.Pair, *_processData, *_globalBalanceService, level, loot);
}

}
