#pragma once

#include "backend/INakamaBatchRequests.hpp"
#include "balance/IGameConfigProvider.hpp"
#include "rewards/wallet/Account.hpp"

#include <array>

namespace Rewards {

// An account of which a new player gets something on his first day.
class StartingAccount : public Account {
public:
    using Account::Account;

protected:
    engine::Task<> ResolveDefaultValue() override;
    virtual std::int64_t StartAmount() const = 0;
};

class MoneyAccount final : public StartingAccount {
public:
    MoneyAccount() : StartingAccount("money") {}

private:
    std::int64_t StartAmount() const override;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
};

class EnergyAccount final : public StartingAccount {
public:
    EnergyAccount() : StartingAccount("energy") {}

private:
    std::int64_t StartAmount() const override;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
};

class CrownAccount final : public StartingAccount {
public:
    CrownAccount() : StartingAccount("crown") {}

private:
    std::int64_t StartAmount() const override { return 1; }
};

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

    // The currency of the event that runs now; none while there is no such event.
    Account* EventAccount() const { return _eventAccount.Get(); }
    void SetEventAccount(engine::Share<Account> account) { _eventAccount = std::move(account); }
    void RemoveEventAccount() { _eventAccount = nullptr; }

    void UpdateWallet(const BackEnd::UpdateWalletDataCallback& callback) override;

private:
    Account* Find(const std::string& key);

    const std::array<Account*, 6> _accounts{&Money, &Energy, &Crown, &Shields, &FoldCurrency, &Lucky};
    engine::Share<Account> _eventAccount;
};

}
