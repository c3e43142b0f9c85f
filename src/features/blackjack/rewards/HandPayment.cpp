#include "features/blackjack/rewards/HandPayment.hpp"

#include "tools/api/SimulationGameModeData.hpp"

#include <fmt/format.h>

namespace Features::BlackJack {

using namespace engine;
using Rewards::Account;

namespace {

// The stake's reason, and that of what the hand wins.
std::string ReasonsFor(const HandPrize& hand) {
    switch (hand.Outcome) {
    case HandOutcome::Coins:
    case HandOutcome::TwentyOne:
        return fmt::format("DrawCard, Reward {}", hand.Value);
    case HandOutcome::Energy:
        return fmt::format("DrawCard, Double energy {}", hand.Additional->Value());
    case HandOutcome::Shields:
        return fmt::format("DrawCard, Double Shields {}", hand.Additional->Value());
    case HandOutcome::FoldCurrency:
        return "DrawCard, Spin Lose";
    default:
        return "DrawCard";
    }
}

}

Task<bool> HandPayment::Pay(std::vector<CardData> cards) {
    HandPrize prize = _prizes.Of(cards);
    Account::Change booking{-prize.Bet, Foundation::MetaDataCreator::Create("BlackJack", ReasonsFor(prize))};
    booking.Turn = Foundation::Turn::Next; // no save knows of the stake, nor of what the hand wins
    for (const Account::Winning& winning :
         {Account::Winning{&_wallet->Money, prize.Coins}, Account::Winning{&_wallet->Energy, prize.Energy},
          Account::Winning{&_wallet->Shields, prize.Shields},
          Account::Winning{&_wallet->FoldCurrency, prize.FoldCurrency}})
        if (winning.Amount > 0)
            booking.Winnings.push_back(winning);
    const bool isPaid =
        co_await _wallet->Energy.AddDecided([booking](std::int64_t energy) -> std::optional<Account::Change> {
            return energy + booking.Amount < 0 ? std::nullopt : std::optional(booking);
        });
    if (isPaid)
        _prize = std::move(prize);
    co_return isPaid;
}

std::optional<WonGame> HandPayment::Take() {
    _visitBet = _wonGame ? _wonGame->Bet : _deckLevelsService->GetMultiplier();
    return std::exchange(_wonGame, std::nullopt);
}

void HandPayment::Report(Rewards::GameModeType mode, std::int64_t bet, std::int64_t payout) {
    _processData->CoinCap += payout;
    auto record = std::make_shared<Tools::SimulationGameModeData>();
    record->Description = std::string("GameMode ") + NameOf(mode);
    record->RewardAmount = payout;
    record->Bet = int(bet);
    _gameSimulator->AddLog(std::move(record));
}

void HandPayment::LeaveTable() {
    if (!_wonGame)
        _wallet->ShowWinnings();
}

void HandPayment::ComeToTable() {
    _wonGame.reset();
    for (Account* account :
         {static_cast<Account*>(&_wallet->Energy), &_wallet->Shields, &_wallet->FoldCurrency})
        account->ShowWinnings();
}

}
