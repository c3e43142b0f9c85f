#include "backend/NakamaBatchRequests.hpp"

#include "engine/reflection/JsonText.hpp"
#include "logging/Log.hpp"

namespace BackEnd {

using namespace engine;

void NakamaBatchRequests::CollectToBatch(std::string rpcName, std::string json) {
    _batchRequestData.push_back({std::move(rpcName), std::move(json)});
}

Task<bool> NakamaBatchRequests::SendBatch(Foundation::Turn turn) {
    // Taken along now, so that another batch on its way neither repeats these entries nor loses its own.
    const std::vector<BatchedRPC> entries = std::exchange(_batchRequestData, {});
    const BatchUpdateResult answer = co_await _nakamaService->Requests().SendBatch(ToJsonText(entries), turn);
    Log::Network::Debug("Batch request Success : {}", answer.IsSucceeded);
    if (!answer.IsSucceeded) {
        Log::Network::Warn("Batch request is not successed {}", answer.ResultDescription);
        co_return false;
    }
    bool isPaid = true;
    for (const BatchedRPCResult& result : answer.ResultData) {
        if (result.IsSucceeded) {
            ProcessBatchResult(result);
            continue;
        }
        Log::Network::Warn("Batch request result is not successed {}", answer.ResultDescription);
        isPaid &= !result.RPCName.starts_with(RpcName::UpdateWallet);
    }
    co_return isPaid;
}

void NakamaBatchRequests::ProcessBatchResult(const BatchedRPCResult& result) {
    Log::Network::Debug("BatchResult. Description:{} Success:{} Name:{} Result:{}", result.ResultDescription,
                        result.IsSucceeded, result.RPCName, result.RPCResult);
    if (result.RPCName == RpcName::UpdateWallet || result.RPCName == RpcName::UpdateWalletInBatch)
        _wallet->UpdateWallet(FromJsonText<UpdateWalletDataCallback>(result.RPCResult));
    else if (result.RPCName != RpcName::BuildOnMeta && // whoever has sent them knows what he has changed
             result.RPCName != RpcName::WriteObject)
        Log::Network::Error("Unexpected RPC {}", result.RPCName);
}

}
