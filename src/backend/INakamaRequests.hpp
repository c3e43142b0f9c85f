#pragma once

#include "backend/ServerRecords.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/MetaDataCreator.hpp"
#include "foundation/values/Turn.hpp"

namespace BackEnd {

// All talk with the game server after the login. Calls that change or read progress wait in one queue and
// never fail for the network's sake: they only take longer. What the server itself refuses, and would refuse
// again, raises ServerError; but a save is never given up. Calls on the account go out at once and may fail.
class INakamaRequests {
public:
    virtual ~INakamaRequests() = default;
    // The value is an object's JSON as it is now. Ends when the server has stored it: a save that is refused
    // is sent again in its place, and what was called after it waits, so that the server never keeps a claim
    // without the reward that was saved before it.
    virtual engine::Task<> WriteStorageObjects(std::string value, std::string collection, std::string key,
                                               Foundation::Turn turn = Foundation::Turn::InOrder) = 0;
    // The stored object's JSON; none when it is absent. StorageReadError when the server could not read it.
    virtual engine::Task<std::optional<std::string>> ReadStorageObjects(std::string collection,
                                                                        std::string key) = 0;
    virtual engine::Task<> DeleteStorageObjects(std::string collection, std::string key) = 0;
    virtual engine::Task<> DeleteAccount() = 0;
    virtual engine::Task<UpdateWalletDataCallback> UpdateWallet(std::string key, std::int64_t count,
                                                                Foundation::MetaData metaData) = 0;
    // Changes several currencies, by their keys: all of them or, when one is refused, none. A call with an id
    // of its own takes effect once, also when a later run of the game makes it again.
    virtual engine::Task<UpdateWalletDataCallback>
    UpdateWallet(std::map<std::string, std::int64_t> changes, Foundation::MetaData metaData,
                 std::string callId, Foundation::Turn turn = Foundation::Turn::InOrder) = 0;
    virtual engine::Task<> ChangeNickName(std::string nickName) = 0;
    // The balance of the last login with all changes answered since; -1 for a currency that the player never
    // had.
    virtual std::int64_t GetWallet(const std::string& key) const = 0;
    virtual engine::Task<BatchUpdateResult> SendBatch(std::string json, Foundation::Turn turn) = 0;
    // The balance document, as the server sent it.
    virtual engine::Task<std::string> GetBalanceSheet() = 0;
    virtual engine::Task<NakamaGetTimeCallback> GetGlobalTime() = 0;
};

}
