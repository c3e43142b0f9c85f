/*
 * Joins the shields account of the wallet with a limit that follows the crowns. The balance itself
 * lives in the wallet and only the limit is kept here. Initialize has to run before shields are
 * added, since the limit is 0 until then and leaves no room. Dispose stops following the crowns
 * but keeps the last limit.
 */
#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Rewards {

// Keeps the shields within what the kingdom's advancement allows.
class ShieldsService final : public engine::Object, public IShieldsService, public engine::IDisposable {
public:
    Foundation::IReadonlyProperty<std::int64_t>& Shields() override { return _wallet->Shields.Balance; }
    int MaxShield() const override { return _maxShield; }
    engine::Task<> AddShields(std::int64_t count, Foundation::MetaData metaData) override;
    // Initializes the account anew and leaves the limit as it is.
    engine::Task<> UpdateCurrentCountShields() override { return _wallet->Shields.Initialize(); }
    void Initialize() override;
    engine::Task<> RemoveShields(std::int64_t count, Foundation::MetaData metaData) override;
    void Dispose() override { _subscriptions.Clear(); }

private:
    void UpdateMaxCountShields();

    int _maxShield = 0;
    engine::Subscriptions _subscriptions;
    engine::Inject<Wallet> _wallet;
    engine::Inject<Features::Progression::IKingdomAdvancementDataService> _kingdomAdvancementDataService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

}
