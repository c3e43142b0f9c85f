#include "rewards/wallet/Wallet.hpp"

#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Rewards {

using namespace engine;

Task<> Wallet::Initialize() {
    std::vector<Task<>> accounts;
    for (Account* account : _accounts)
        accounts.push_back(account->Initialize());
    return WhenAll(std::move(accounts));
}

void Wallet::ShowWinnings() {
    for (Account* account : _accounts)
        account->ShowWinnings();
}

Account* Wallet::Find(const std::string& key) {
    if (_eventAccount && _eventAccount->Key() == key)
        return _eventAccount.Get();
    const auto account = std::ranges::find(_accounts, key, &Account::Key);
    return account == _accounts.end() ? nullptr : *account;
}

void Wallet::UpdateWallet(const BackEnd::UpdateWalletDataCallback& callback) {
    if (!callback.IsSucceeded || !callback.ResultData)
        return;
    const auto& [updated, previous] = *callback.ResultData;
    for (const auto& [key, balance] : updated) {
        const auto known = previous.find(key);
        const std::int64_t before = known == previous.end() ? 0 : known->second;
        if (Account* account = Find(key); account && balance != before)
            account->Update(balance, before);
    }
}

}
