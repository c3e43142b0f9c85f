#pragma once

#include "rewards/wallet/Account.hpp"

namespace Features::MiniGames {

// The base of games that decide at once what a bet brings. That is saved before the bet is taken, and a bet
// that was not taken when the game ended is taken later, so neither is there without the other.
class BetPayment : public engine::Object {
public:
    // Takes the bet of a game after which the program has ended. Costs nothing when it was taken already.
    engine::Task<> SettleBet();

protected:
    struct Bet {
        Rewards::Account& Account;
        std::int64_t Price;          // 0 when it is taken
        Foundation::MetaData Reason; // its CallId names this bet alone, also when it is refused
    };
    virtual Bet OpenBet() const = 0;
    virtual void SetPaid() = 0;
    virtual engine::Task<> SaveBet() = 0;

    // False when the server refuses the bet. Then all that it has decided is to be taken back.
    engine::Task<bool> PayBet(std::function<void()> takeBack);

private:
    engine::Task<bool> TakeBet();
};

}
