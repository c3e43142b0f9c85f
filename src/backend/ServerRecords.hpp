#pragma once

#include "engine/reflection/Reflection.hpp"

#include <map>
#include <stdexcept>

namespace BackEnd {

// The server could not say what is stored, which is no sign that nothing is.
class StorageReadError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// What a login gave: the token that proves it.
struct Session {
    std::string Token;
};

struct AccountRecord {
    std::string UserId;
    std::string UserName;
    std::string DisplayName;
    std::map<std::string, std::int64_t> Wallet;
};

// What the server's functions take and answer. The members are named as they stand in the JSON.

struct StorageSingleWriteCallback {
    bool isSucceeded = false;
    std::string resultDescription;
};
BOOST_DESCRIBE_STRUCT(StorageSingleWriteCallback, (), (isSucceeded, resultDescription))

struct UpdateWalletResultData {
    std::map<std::string, std::int64_t> updated;
    std::map<std::string, std::int64_t> previous;
};
BOOST_DESCRIBE_STRUCT(UpdateWalletResultData, (), (updated, previous))

struct UpdateWalletDataCallback {
    bool IsSucceeded = false;
    std::string ResultDescription;
    std::optional<UpdateWalletResultData> ResultData;
};
BOOST_DESCRIBE_STRUCT(UpdateWalletDataCallback, (), (IsSucceeded, ResultDescription, ResultData))

struct NakamaGetTimeCallback {
    std::string utc;
    std::string local;
    double CameAt = 0; // by the frame loop's real time
};
BOOST_DESCRIBE_STRUCT(NakamaGetTimeCallback, (), (utc, local))

struct BatchedRPC {
    std::string RPCName;
    std::string RPCPayload;
};
BOOST_DESCRIBE_STRUCT(BatchedRPC, (), (RPCName, RPCPayload))

struct BatchedRPCResult {
    std::string RPCName;
    bool IsSucceeded = false;
    std::string ResultDescription;
    std::string RPCResult;
};
BOOST_DESCRIBE_STRUCT(BatchedRPCResult, (), (RPCName, IsSucceeded, ResultDescription, RPCResult))

struct BatchUpdateResult {
    bool IsSucceeded = false;
    std::string ResultDescription;
    std::vector<BatchedRPCResult> ResultData;
};
BOOST_DESCRIBE_STRUCT(BatchUpdateResult, (), (IsSucceeded, ResultDescription, ResultData))

struct RpcName {
    static constexpr const char* UpdateWallet = "update_wallet";
    static constexpr const char* UpdateWalletInBatch = "update_wallet_in_batch";
    static constexpr const char* BuildOnMeta = "upgrade_build_level";
    static constexpr const char* WriteObject = "storage_single_write";
};

}
