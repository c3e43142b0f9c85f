#include "rewards/wallet/Account.hpp"

#include "boot/IAnalyticService.hpp"
#include "foundation/tasks/Tell.hpp"
#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;
using Foundation::MetaData;

namespace {

constexpr std::int64_t unknownBalance = -1;

// Whoever waits his turn doesn't care whether the change before his was made. A game that closes cancels them
// all.
template <class T>
Task<> End(Task<T> change) {
    try {
        co_await change;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception&) {
    }
}

// The server has made the change, so whoever asked for it goes on.
void Tell(const std::function<void()>& newBalance) {
    Foundation::Tell<Log::Rewards>("Somebody has missed a new balance:", newBalance);
}

}

Task<> Account::Initialize() {
    const std::int64_t stored = _nakamaService->Requests().GetWallet(_key);
    if (stored != unknownBalance)
        co_return Take(stored);
    _balance.SetValue(unknownBalance);
    co_await ResolveDefaultValue();
}

Task<> Account::ResolveDefaultValue() {
    _balance.SetValue(0);
    co_return;
}

Task<> Account::Add(std::int64_t amount, MetaData metaData) {
    const Task<> change = Send(_lastDecidedChange, {amount, std::move(metaData)});
    _lastChange = End(change);
    return change;
}

Task<> Account::Sub(std::int64_t amount, MetaData metaData) { return Add(-amount, std::move(metaData)); }

Task<> Account::Set(std::int64_t amount, MetaData metaData) {
    co_await AddDecided(
        [amount, metaData](std::int64_t balance) { return Change{amount - balance, metaData}; });
}

Task<bool> Account::AddDecided(DecideChange decide) {
    const Task<bool> change = SendDecided(_lastChange, std::move(decide));
    _lastChange = _lastDecidedChange = End(change);
    return change;
}

void Account::Update(std::int64_t updated, std::int64_t previous) {
    Take(updated);
    _analyticService->UpdateWallet(_key, std::to_string(updated - previous), "");
}

void Account::ShowWinnings() {
    if (const std::int64_t winnings = std::exchange(_unseen, 0))
        Tell([&] { _balance.SetValue(Balance.Value() + winnings); });
}

Task<> Account::Send(Task<> before, Change change) {
    co_await before;
    co_await Request(std::move(change));
}

Task<bool> Account::SendDecided(Task<> before, DecideChange decide) {
    co_await before;
    std::optional<Change> change = decide(Balance.Value());
    if (!change)
        co_return false;
    co_await Request(std::move(*change));
    co_return true;
}

Task<> Account::Request(Change change) {
    std::map<std::string, std::int64_t> amounts{{_key, change.Amount}};
    for (const Winning& winning : change.Winnings)
        amounts[winning.Into->_key] += winning.Amount;
    const std::string callId = change.CallId.empty() ? change.MetaData.CallId : change.CallId;
    const auto answer =
        co_await _nakamaService->Requests().UpdateWallet(amounts, change.MetaData, callId, change.Turn);
    if (!callId.empty() && answer.IsSucceeded && answer.ResultData &&
        !answer.ResultData->updated.contains(_key))
        co_return; // made in an earlier run, and in the currency of that time
    if (!answer.IsSucceeded || !answer.ResultData || !answer.ResultData->updated.contains(_key)) {
        const std::string refusal = fmt::format("The server refused to add {} {} for {}: {}", change.Amount,
                                                _key, change.MetaData.Source, answer.ResultDescription);
        Log::Rewards::Error("{}", refusal);
        throw WalletRefusedError(refusal);
    }
    const auto& [updated, previous] = *answer.ResultData;
    if (!callId.empty() && previous.contains(_key) &&
        (previous.at(_key) != Balance.Value() + _unseen || (previous == updated && change.Amount != 0)))
        co_return; // made in an earlier run, so it is in the balance already
    for (const Winning& winning : change.Winnings)
        winning.Into->_unseen += winning.Amount;
    for (const Winning& winning : change.Winnings)
        winning.Into->TakeChange(updated, winning.Amount, change.MetaData.Source);
    TakeChange(updated, change.Amount, change.MetaData.Source);
}

void Account::TakeChange(const std::map<std::string, std::int64_t>& updated, std::int64_t amount,
                         const std::string& source) {
    Tell([&] { Take(updated.at(_key)); });
    _analyticService->UpdateWallet(_key, std::to_string(amount), source);
}

}
