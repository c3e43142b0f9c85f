#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/build/BuildMetaConfig.hpp"
#include "foundation/values/NotifiedProperty.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::Kingdom {

// Pays for one step of a building and raises it.
class BuildMetaPayment final : public engine::Object {
public:
    // The next level, or the one that an attack has taken, for the price that the player has seen, once he
    // has had the time to read it. False when the coins did not suffice or the building is another one by
    // then: nothing has changed.
    engine::Task<bool> Pay(int buildingIndex, int price, engine::Task<> reading);
    // Of the coins that the player sees, those for which he has asked for a step already. The server may take
    // them seconds later.
    Foundation::IReadonlyProperty<std::int64_t>& CoinsUnderway() { return _coinsUnderway; }
    std::int64_t CoinsLeft() const { return _wallet->Money.Balance.Value() - _coinsUnderway.Value(); }
    // For each step.
    int Crowns() const { return _config->CountStarForUpgrade; }

private:
    BackEnd::UpdateWalletData PaymentOf(int price) const;
    static void Raise(BiomeElementUpgradeData& building);

    Foundation::NotifiedProperty<std::int64_t> _coinsUnderway{0};
    engine::Config<BuildMetaConfig> _config;
    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
};

}
