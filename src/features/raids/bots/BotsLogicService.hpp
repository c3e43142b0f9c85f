#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/raids/BotsNewsData.hpp"
#include "features/raids/bots/BotsTarget.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Raids {

struct BotRobberyData;

// The rules of an attack: what a bot does, and what the player loses by it.
class BotsLogicService final : public engine::Object {
public:
    BotsTarget FindTarget() const;
    // Tells what was done to the target; the kind None when nothing was. Raises std::invalid_argument for a
    // kind that can't be asked for.
    BotsNewsData Attack(BotsTarget& target, const FakePlayer& player, BotsAttackType attack) const;
    // A complete kingdom stays so: its owner may have left before he moved on to the next. Nobody leaves the
    // last one.
    bool IsSpared(const std::vector<Kingdom::BiomeElementUpgradeData>& buildings) const;
    // Breaks the player's buildings as the target's, and tells what his purse loses.
    BackEnd::UpdateWalletData Apply(const BotsTarget& target, Kingdom::BiomeData& buildings) const;

    static std::int64_t MoneyToSteal(std::int64_t balance, int percent);

private:
    void ProcessAttackBuilding(BotsTarget& target, BotsNewsData& news) const;
    void ProcessRobbery(BotsTarget& target, BotsNewsData& news, const char* table) const;
    int DrawPercent(const char* table) const;

    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Kingdom::IUpgradeStorage> _upgradeStorage;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
};

}
