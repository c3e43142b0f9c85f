#include "features/offers/chains/OfferChainService.hpp"

#include <algorithm>

namespace Features::Offers {

void OfferChainService::Initialize(const std::string& runId) {
    if (_data.ID != runId)
        _data = {runId, 0, _data.LastPurchase};
}

std::vector<OfferStepData> OfferChainService::StepsLeft() const {
    auto steps = Balance::TableOf<OfferStepsContainer>(*_globalBalanceService, _stepsTable)
                     .Get(_run->ContentData().GameContentID);
    steps.erase(steps.begin(),
                steps.begin() + std::clamp<std::ptrdiff_t>(_data.RewardIndex, 0, std::ssize(steps)));
    return steps;
}

std::vector<OfferStepData> OfferChainService::GetCurrentProducts() const {
    auto steps = StepsLeft();
    steps.resize(std::min(steps.size(), std::size_t(_maxCountItems)));
    return steps;
}

bool OfferChainService::NextProductIsFree() const {
    const auto steps = GetCurrentProducts();
    return !steps.empty() && steps.front().ProductId.empty();
}

engine::Task<> OfferChainService::ConfirmClaim(const std::string& purchaseId) {
    if (!_data.LastPurchase.Remember(purchaseId))
        return {};
    ++_data.RewardIndex;
    OnProductUpdated.Raise();
    return _saveLoadService->Save();
}

engine::Task<> OfferChainService::ConfirmRestored(const std::string& productId,
                                                  const std::string& purchaseId) {
    const auto steps = GetCurrentProducts();
    return !steps.empty() && steps.front().ProductId == productId ? ConfirmClaim(purchaseId)
                                                                  : engine::Task<>();
}

}
