/*
 * Treats the player's accounts as a group: initializes them, shows their winnings and applies the
 * balances that the server reports. The event's account stands outside the fixed list, so
 * Initialize and ShowWinnings pass it by, while UpdateWallet reaches it through Find.
 */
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

std::shared_ptr<void> Wallet::BeginFoldEvent() {
    // Callers whose events overlap share one value. The wallet holds it only weakly, so the last
    // of them to let go ends the event.
    auto event = _foldEvent.lock();
    if (!event)
        _foldEvent = event = std::make_shared<char>();
    return event;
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
        // A key without an earlier balance counts from 0: a new 30 becomes Update(30, 0), while 30
        // after 30 is skipped.
        const std::int64_t before = known == previous.end() ? 0 : known->second;
        if (Account* account = Find(key); account && balance != before)
            account->Update(balance, before);
    }
}

}
