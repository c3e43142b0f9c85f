#include "features/offers/chains/OfferChainService.hpp"

#include <algorithm>
#include <ranges>

namespace Features::Offers {

void OfferChainService::Initialize(const std::string& runId) {
    if (_data.ID != runId)
        _data = {.ID = runId, .LastPurchase = _data.LastPurchase};
    _place = FindPlace();
}

int OfferChainService::FindPlace() const {
    const auto chain = Chain();
    const int size = int(chain.size()), taken = std::clamp(_data.RewardIndex, 0, size);
    // From its former place on, since two steps may give the same.
    const auto find = [&](const std::string& step, int formerPlace) -> std::optional<int> {
        for (int place = formerPlace; place < formerPlace + size; ++place)
            if (chain[std::size_t(place % size)].BundleRewardId == step)
                return place % size;
        return std::nullopt;
    };
    if (const auto last = find(_data.LastStep, std::max(taken - 1, 0)))
        return *last + 1;
    return find(_data.NextStep, taken).value_or(taken);
}

std::vector<OfferStepData> OfferChainService::Chain() const {
    return Balance::TableOf<OfferStepsContainer>(*_globalBalanceService, _stepsTable)
        .Get(_run->ContentData().GameContentID);
}

std::vector<OfferStepData> OfferChainService::StepsLeft() const {
    auto steps = Chain();
    steps.erase(steps.begin(), steps.begin() + _place);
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

Rewards::RewardsList OfferChainService::NextGifts() const {
    Rewards::RewardsList gifts;
    for (const OfferStepData& step : StepsLeft() | std::views::drop(1)) {
        if (!step.ProductId.empty())
            break;
        gifts.push_back(_sales->RewardOf(step.BundleRewardId));
    }
    return gifts;
}

Foundation::MetaData OfferChainService::ReasonOfNext() const {
    const auto steps = StepsLeft();
    auto reason = _sales->ReasonOf(steps.empty() ? "" : steps.front().BundleRewardId,
                                   std::to_string(_data.RewardIndex));
    if (!_data.Gifts.empty())
        reason.CallId = OfferSales::GiftId(_data.LastPurchase.Id, _data.Gifts.size());
    return reason;
}

engine::Task<> OfferChainService::ConfirmClaim(const std::string& purchaseId) {
    if (!_data.LastPurchase.Remember(purchaseId))
        return {};
    const auto steps = StepsLeft();
    if (const auto* bought = steps.empty() ? nullptr : _promisedGoods->Find(steps[0].ProductId))
        _data.Gifts = bought->Gifts;
    else if (!_data.Gifts.empty())
        _data.Gifts.erase(_data.Gifts.begin());
    _data.LastStep = steps.empty() ? "" : steps[0].BundleRewardId;
    _data.NextStep = steps.size() < 2 ? "" : steps[1].BundleRewardId;
    ++_data.RewardIndex;
    _place += !steps.empty();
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
