/*
 * Gives three accounts their first balance. The base class books the amount as an ordinary Add,
 * marked as coming from the start config, so a derived account has only to name its StartAmount.
 * Money and energy look it up in the game config, while crowns have a fixed one.
 */
#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "rewards/wallet/Account.hpp"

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
    // Falls back to 50 when the config gives 0 or less.
    std::int64_t StartAmount() const override;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;
};

class CrownAccount final : public StartingAccount {
public:
    CrownAccount() : StartingAccount("crown") {}

private:
    std::int64_t StartAmount() const override { return 1; }
};

}
