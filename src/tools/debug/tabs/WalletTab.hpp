#pragma once

#include "features/blackjack/energy/IEnergyService.hpp"
#include "foundation/values/GameSpeedProxy.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "tools/debug/DebugSection.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Currencies, and the speed of all that is shown.
class WalletTab final : public engine::Object, public IDebugTab {
public:
    std::vector<DebugSection> Sections() override { return {Currencies(), Speed()}; }

private:
    struct Currency {
        const char* Name;
        std::int64_t Step;
        Rewards::Account* Account; // none while no event has one
    };
    std::vector<Currency> AllCurrencies() const;
    DebugSection Currencies();
    DebugSection Speed();
    engine::Task<> Apply(DebugValues amounts);
    engine::Task<> Add(Rewards::Account& account, std::int64_t amount);
    void UpdateCounters();

    engine::Inject<Rewards::Wallet> _wallet;
    engine::Inject<Features::BlackJack::IEnergyService> _energyService;
    engine::Inject<Rewards::IShieldsService> _shieldsService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Foundation::GameSpeedProxy> _gameSpeedProxy;
};

}
