#include "backend/NakamaRequests.hpp"

#include "backend/UpdateWalletData.hpp"
#include "builds/BuildInfoConfig.hpp"
#include "engine/reflection/Json.hpp"
#include "logging/Log.hpp"

#include <random>

namespace BackEnd {

using namespace engine;

namespace {

// Tells one queued call from all others, on this device and on those before it.
std::string NewCallId() {
    static const std::string run = [] {
        std::random_device device;
        return fmt::format("{:08x}{:08x}", device(), device());
    }();
    static std::uint64_t count = 0;
    return run + "-" + std::to_string(++count);
}

}

template <class Call>
std::invoke_result_t<Call, const NakamaProfile&> NakamaRequests::LoggedIn(Call call) {
    for (bool isRenewed = false;; isRenewed = true) {
        try {
            const NakamaProfile& profile = _nakamaService->Profile();
            if (!profile.Client)
                throw TransportError("The game has not logged in yet");
            co_return co_await call(profile);
        } catch (const ServerError& error) {
            if (error.Status != ServerError::LoginExpired || isRenewed)
                throw;
        }
        co_await _nakamaService->Initialize({});
    }
}

Task<std::string> NakamaRequests::Queue(std::string function, std::string payload, std::string description) {
    // The payload is made when the call is made; the login is the one at hand when it is sent.
    const auto send = [this, function, payload, callId = NewCallId()] {
        return LoggedIn([=](const NakamaProfile& profile) {
            return profile.Client->Rpc(profile.Session, function, payload, callId);
        });
    };
    return _poolRequests->Add(send, std::move(description));
}

Task<bool> NakamaRequests::WriteStorageObjects(std::string value, std::string collection, std::string key) {
    const std::string payload =
        Json{{"collection", collection}, {"key", key}, {"value", ParseJson(value)}}.dump(2);
    const auto reply = FromJsonText<StorageSingleWriteCallback>(
        co_await Queue("storage_single_write", payload, collection + " _ " + key + " _ " + payload));
    if (!reply.isSucceeded)
        Log::Network::Error("Attempt to write {}. Collection: {} Key: {} failed. \nResult: {}", payload,
                            collection, key, reply.resultDescription);
    co_return reply.isSucceeded;
}

Task<std::optional<std::string>> NakamaRequests::ReadStorageObjects(std::string collection, std::string key) {
    const std::string payload = Json{{"collection", collection}, {"key", key}}.dump(2);
    const std::string text = co_await Queue("storage_single_read", payload, "Read " + collection + " " + key);
    Log::Network::Info("Read callback {}", text);
    const Json reply = ParseJson(text);
    if (!reply.value("isSucceeded", false)) {
        Log::Network::Warn("Cant read Collection: {}, Key: {}. Description: {}", collection, key,
                           reply.value("resultDescription", ""));
        co_return std::nullopt;
    }
    const auto data = reply.find("resultData");
    co_return data == reply.end() || data->is_null() ? std::nullopt : std::optional(data->dump());
}

Task<> NakamaRequests::DeleteStorageObjects(std::string collection, std::string key) {
    co_await _poolRequests->Add([this, collection, key] { return DeleteNow(collection, key); },
                                "Delete " + collection + " " + key);
}

Task<std::string> NakamaRequests::DeleteNow(std::string collection, std::string key) {
    co_await LoggedIn([=](const NakamaProfile& profile) {
        return profile.Client->DeleteStorageObject(profile.Session, collection, key);
    });
    co_return "";
}

Task<> NakamaRequests::DeleteAccount() {
    co_await LoggedIn([](const NakamaProfile& profile) {
        return profile.Client->Rpc(profile.Session, "delete_account", "");
    });
}

Task<UpdateWalletDataCallback> NakamaRequests::UpdateWallet(std::string key, std::int64_t count,
                                                            Foundation::MetaData metaData) {
    UpdateWalletData data;
    data.Add(key, count, metaData);
    const std::string description =
        fmt::format("Update Wallet {} {} [{}, {}]", key, count, metaData.Source, metaData.Detail);
    const auto reply =
        FromJsonText<UpdateWalletDataCallback>(co_await Queue("update_wallet", data.ToJson(), description));
    TakeBalances(reply);
    co_return reply;
}

void NakamaRequests::TakeBalances(const UpdateWalletDataCallback& callback) {
    if (callback.IsSucceeded && callback.ResultData)
        for (const auto& [key, balance] : callback.ResultData->updated)
            _wallet[key] = balance;
}

Task<> NakamaRequests::ChangeNickName(std::string nickName) {
    co_await LoggedIn([=](const NakamaProfile& profile) {
        return profile.Client->UpdateAccount(profile.Session, profile.Account.UserName, nickName);
    });
}

std::int64_t NakamaRequests::GetWallet(const std::string& key) const {
    const auto balance = _wallet.find(key);
    return balance == _wallet.end() ? -1 : balance->second;
}

Task<BatchUpdateResult> NakamaRequests::SendBatch(std::string json) {
    Log::Network::Debug("Batch is ready to send : {}", json);
    const auto reply = FromJsonText<BatchUpdateResult>(co_await Queue("batch_update", json, "Batch"));
    Log::Network::Debug("Batch request is completed");
    for (const BatchedRPCResult& result : reply.ResultData)
        if (result.IsSucceeded && result.RPCName.starts_with(RpcName::UpdateWallet))
            TakeBalances(FromJsonText<UpdateWalletDataCallback>(result.RPCResult));
    co_return reply;
}

Task<std::string> NakamaRequests::GetBalanceSheet() {
    const std::string payload =
        Json{{"version", Builds::BuildInfoConfig::Instance().BuildAppVersion}}.dump(2);
    const std::string reply = co_await Queue("get_config_items_by_version", payload, "Batch " + payload);
    Log::Network::Info("Requested data is {}", reply);
    co_return reply;
}

Task<NakamaGetTimeCallback> NakamaRequests::GetGlobalTime() {
    co_return FromJsonText<NakamaGetTimeCallback>(co_await Queue("get_current_time", "", "Get Global Time"));
}

}
