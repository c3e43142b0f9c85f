#include "features/blackjack/rewards/HandPrizes.hpp"

#include "boot/modes/GameModes.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"
#include "logging/Log.hpp"

namespace Features::BlackJack {

using namespace Rewards;

namespace {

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
                    .Bet = _deckLevelsService->GetMultiplier(),
                    .FoldCards = _deckLevelsService->GetFoldCardsMultiplier()};
    const Combination* pair =
        cards.size() == 2 ? _combinations->Find(cards[0].CardId, cards[1].CardId) : nullptr;
    if (pair)
        Book(*pair, prize);
    else
        BookTotal(prize);
    return prize;
}

void HandPrizes::BookTotal(HandPrize& prize) const {
    if (!prize.Score)
        BookFold(prize);
    else if (prize.Value == ResultCalculator::MaxResult)
        BookTwentyOne(prize);
    else
        BookCoins(prize, prize.Score->Reward->MoneyRewardAmount);
}

void HandPrizes::BookFold(HandPrize& prize) const {
    auto* table = _runtimeService.Find();
    if (!table || !table->FoldButton())
        return;
    prize.Outcome = HandOutcome::FoldCurrency;
    prize.FoldCurrency = prize.Bet;
}

void HandPrizes::BookCoins(HandPrize& prize, std::int64_t coins) const {
    prize.Outcome = HandOutcome::Coins;
    prize.Coins = _deckLevelsService->GetMultipliedValue(coins);
}

// The bonus takes the place of the hand's coins.
void HandPrizes::BookTwentyOne(HandPrize& prize) const {
    const auto bonus = std::make_shared<BlackJackReward>(prize.Score->Reward->MoneyRewardAmount);
    BookCoins(prize, bonus->MoneyRewardAmount);
    prize.Additional = bonus;
    prize.Outcome = HandOutcome::TwentyOne;
}

void HandPrizes::Book(const Combination& pair, HandPrize& prize) const {
    prize.Additional = pair.Reward->Copy();
    const RewardBase& reward = *prize.Additional;
    if (typeid(reward) == typeid(MoneyReward)) {
        BookCoins(prize, prize.CountedCoins());
    } else if (typeid(reward) == typeid(EnergyReward)) {
        prize.Outcome = HandOutcome::Energy;
        prize.Energy = _deckLevelsService->GetMultipliedValue(reward.Value());
    } else if (typeid(reward) == typeid(ShieldsReward)) {
        prize.Outcome = HandOutcome::Shields;
        CountShields(prize);
    } else
        BookGame(pair, prize);
}

// Whatever is wrong with the game's tables, the hand is paid. So it is when the game's event has ended since
// the hand was decided.
void HandPrizes::BookGame(const Combination& pair, HandPrize& prize) const {
    try {
        if (_combinations->IsOn(pair)) {
            prize.Coins = Boosters::WithGoldenMadness(
                _globalBoosterService.Find(), _deckLevelsService->GetMultipliedValue(GameCoins(pair)));
            prize.Outcome = HandOutcome::Game;
            return;
        }
    } catch (const std::exception& error) {
        Log::Balance::Error("The game of {} can't be paid, the hand gets a plain total: {}",
                            engine::NameOf(pair.Result), error.what());
    }
    prize.Additional = nullptr;
    BookTotal(prize);
}

// Those for which there is no room become energy.
void HandPrizes::CountShields(HandPrize& prize) const {
    const std::int64_t won = _deckLevelsService->GetMultipliedValue(prize.Additional->Value());
    const std::int64_t room =
        std::max<std::int64_t>(_shieldsService->MaxShield() - _shieldsService->Shields().Value(), 0);
    prize.Shields = std::min(won, room);
    prize.Energy = won - prize.Shields;
}

std::int64_t HandPrizes::GameCoins(const Combination& pair) const {
    const auto coins = Boot::GameModes::Find(dynamic_cast<const GameModeReward&>(*pair.Reward).Mode)->Coins;
    return coins ? coins(*_table) : 0;
}

}
