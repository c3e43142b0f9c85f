#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::ComingSoon {

// A hand that wins a game in a mode which isn't open yet is no lost hand: the coins that were decided for the
// game are paid without it.
class HandPrize final : public engine::Object {
public:
    // The coins of the hand that led here, which are on their way to the purse; 0 when none did.
    std::int64_t Take();

private:
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Progression::IKingdomAdvancementDataService> _cards;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
