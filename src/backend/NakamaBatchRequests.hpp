#pragma once

#include "backend/INakamaService.hpp"
#include "engine/scopes/Inject.hpp"

namespace BackEnd {

class NakamaBatchRequests final : public engine::Object, public INakamaBatchRequests {
public:
    void CollectToBatch(std::string rpcName, std::string json) override;
    engine::Task<bool> SendBatch(Foundation::Turn turn) override;

private:
    void ProcessBatchResult(const BatchedRPCResult& result);

    std::vector<BatchedRPC> _batchRequestData;
    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<IWalletUpdater> _wallet;
};

}
