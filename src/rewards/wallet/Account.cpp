#include "rewards/wallet/Account.hpp"

#include "boot/IAnalyticService.hpp"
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

}

Task<> Account::Initialize() {
    Balance.SetValue(_nakamaService->Requests().GetWallet(_key));
    if (Balance.Value() == unknownBalance)
        co_await ResolveDefaultValue();
}

Task<> Account::ResolveDefaultValue() {
    Balance.SetValue(0);
    co_return;
}

Task<> Account::Add(std::int64_t amount, MetaData metaData) {
    const Task<> change = Send(_lastDecidedChange, amount, std::move(metaData));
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
    Balance.SetValue(updated);
    _analyticService->UpdateWallet(_key, std::to_string(updated - previous), "");
}

Task<> Account::Send(Task<> before, std::int64_t amount, MetaData metaData) {
    co_await before;
    co_await Request(amount, std::move(metaData));
}

Task<bool> Account::SendDecided(Task<> before, DecideChange decide) {
    co_await before;
    std::optional<Change> change = decide(Balance.Value());
    if (!change)
        co_return false;
    co_await Request(change->Amount, std::move(change->MetaData));
    co_return true;
}

Task<> Account::Request(std::int64_t amount, MetaData metaData) {
    const std::string source = metaData.Source;
    const auto answer = co_await _nakamaService->Requests().UpdateWallet(_key, amount, std::move(metaData));
    if (!answer.IsSucceeded || !answer.ResultData || !answer.ResultData->updated.contains(_key)) {
        const std::string refusal = fmt::format("The server refused to add {} {} for {}: {}", amount, _key,
                                                source, answer.ResultDescription);
        Log::Rewards::Error("{}", refusal);
        throw WalletRefusedError(refusal);
    }
    Balance.SetValue(answer.ResultData->updated.at(_key));
    _analyticService->UpdateWallet(_key, std::to_string(amount), source);
}

}
