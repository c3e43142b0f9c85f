#include "features/minigames/bets/BetPayment.hpp"

namespace Features::MiniGames {

using namespace engine;

Task<bool> BetPayment::PayBet(std::function<void()> takeBack) {
    SaveBet();
    if (co_await TakeBet())
        co_return true;
    takeBack();
    SaveBet();
    co_return false;
}

Task<> BetPayment::SettleBet() {
    co_await TakeBet(); // or the money was spent elsewhere meanwhile
}

Task<bool> BetPayment::TakeBet() {
    const Bet bet = OpenBet();
    if (bet.Price < 1)
        co_return true;
    try {
        co_await bet.Account.Sub(bet.Price, bet.Reason);
    } catch (const Rewards::WalletRefusedError&) {
        co_return false;
    }
    SetPaid();
    SaveBet();
    co_return true;
}

}
