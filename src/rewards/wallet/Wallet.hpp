#pragma once

#include "backend/INakamaBatchRequests.hpp"
#include "rewards/wallet/StartingAccounts.hpp"

#include <array>

namespace Rewards {

// All currencies of the player.
class Wallet final : public engine::Object, public BackEnd::IWalletUpdater {
public:
    MoneyAccount Money;
    EnergyAccount Energy;
    Account Shields{"shields"};
    CrownAccount Crown;
    Account FoldCurrency{"fold_currency"};
    Account Lucky{"lucky"};

    engine::Task<> Initialize();

    static constexpr const char* EventCurrency = "plinko_balls";
    // The currency of the event that runs now; none while there is no such event.
    Account* EventAccount() const { return _eventAccount.Get(); }
    void SetEventAccount(engine::Share<Account> account) { _eventAccount = std::move(account); }
    void RemoveEventAccount() { _eventAccount = nullptr; }

    // Swords are worth something while an event takes them: for as long as the value lives.
    [[nodiscard]] std::shared_ptr<void> BeginFoldEvent();
    bool HasFoldEvent() const { return !_foldEvent.expired(); }

    // All but that of an event.
    const auto& Accounts() const { return _accounts; }
    // Of all accounts.
    void ShowWinnings();

    void UpdateWallet(const BackEnd::UpdateWalletDataCallback& callback) override;

private:
    Account* Find(const std::string& key);

    const std::array<Account*, 6> _accounts{&Money, &Energy, &Crown, &Shields, &FoldCurrency, &Lucky};
    engine::Share<Account> _eventAccount;
    std::weak_ptr<void> _foldEvent;
};

}
