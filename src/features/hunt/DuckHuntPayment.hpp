#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/IGameModesService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/hunt/DuckHuntRuntimeService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Hunt {

struct DuckHuntCoins {
    std::int64_t WithBet = 0;
    // With a running booster too.
    std::int64_t Paid = 0;
};

// Knows where the coins of a hunt come from and sees that they reach the purse.
class DuckHuntPayment final : public engine::Object {
public:
    // Takes over the game that a hand has won, or decides one for a visit without a hand.
    void Begin();
    // After the last shot. The coins of a hand's game were booked with its stake and only have to be shown.
    DuckHuntCoins Pay();

private:
    std::vector<std::int64_t> RewardsOfCard() const;
    DuckHuntCoins Count() const;

    engine::Inject<DuckHuntRuntimeService> _runtimeService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _cards;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
