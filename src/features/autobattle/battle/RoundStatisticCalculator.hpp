#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/autobattle/battle/AutoBattleCardsAttackConfig.hpp"
#include "features/autobattle/battle/AutoBattleTurn.hpp"
#include "rewards/model/IBiomeMultiplierService.hpp"

namespace Features::AutoBattle {

// Counts the cards of a turn into damage and coins.
class RoundStatisticCalculator final : public engine::Object {
public:
    void Count(AutoBattleTurn& turn, int bet) const;
    // Three equal cards count as one combination; two don't, when a slot was blocked.
    static std::optional<CombinationAttackCardsType>
    CombinationOf(const std::vector<AutoBattleDealtCard>& cards);
    // How many times CoinsPerCard the turn pays.
    static int CountCoins(const AutoBattleTurn& turn);
    // What coin cards of this value pay in the player's kingdom.
    std::int64_t Coins(int value, int bet) const;

private:
    engine::Config<AutoBattleCardsAttackConfig> _config;
    engine::Inject<Rewards::IBiomeMultiplierService> _biomeMultiplierService;
};

}
