#pragma once

#include "backend/ServerRecords.hpp"
#include "engine/tasks/Task.hpp"
#include "foundation/values/Turn.hpp"

namespace BackEnd {

// Takes the balances that a batch has changed; the wallet does.
class IWalletUpdater {
public:
    virtual ~IWalletUpdater() = default;
    virtual void UpdateWallet(const UpdateWalletDataCallback& callback) = 0;
};

// Collects changes that the server must make together, such as a payment and what it pays for.
class INakamaBatchRequests {
public:
    virtual ~INakamaBatchRequests() = default;
    virtual void CollectToBatch(std::string rpcName, std::string json) = 0;
    // Sends what was collected until now. False when the payment in it was refused.
    virtual engine::Task<bool> SendBatch(Foundation::Turn turn) = 0;
};

}
