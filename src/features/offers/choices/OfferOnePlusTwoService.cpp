#include "features/offers/choices/OfferOnePlusTwoService.hpp"

#include <algorithm>

namespace Features::Offers {

void OfferOnePlusTwoService::Initialize(const std::string& runId) {
    if (_data.ID != runId)
        _data = {runId, false, Definition().ProductId, {}, _data.LastPurchase};
}

const OfferOnePlusTwoDefinitionData& OfferOnePlusTwoService::Definition() const {
    return static_cast<const OfferOnePlusTwoDefinitionData&>(_run->LocalWarmupEntity().DefinitionData());
}

bool OfferOnePlusTwoService::IsCounted(const std::string& purchaseId) const {
    const std::string& last = _data.LastPurchase.Id;
    return last == purchaseId || (last.empty() && _data.IsProductWasBought); // older records have no id
}

Foundation::MetaData OfferOnePlusTwoService::ReasonOf(std::size_t index) const {
    const std::string slot = std::to_string(index);
    auto reason = _sales->ReasonOf(slot, slot);
    if (_data.IsProductWasBought && !_data.LastPurchase.Id.empty())
        reason.CallId = OfferSales::GiftId(_data.LastPurchase.Id, _data.OffersWasClaimed.size() - index);
    return reason;
}

bool OfferOnePlusTwoService::IsClaimed() const {
    return std::ranges::all_of(_data.OffersWasClaimed, std::identity());
}

engine::Task<> OfferOnePlusTwoService::ConfirmBuy(const std::string& purchaseId) {
    _data.LastPurchase.Remember(purchaseId);
    _data.IsProductWasBought = true;
    return ClaimOffer(0);
}

engine::Task<> OfferOnePlusTwoService::ConfirmRestored(const std::string& productId,
                                                       const std::string& purchaseId) {
    if (_data.IsProductWasBought || Definition().ProductId != productId ||
        !_data.LastPurchase.Remember(purchaseId))
        return {};
    _data.IsProductWasBought = true;
    _data.OffersWasClaimed.fill(true);
    return _saveLoadService->Save();
}

engine::Task<> OfferOnePlusTwoService::ClaimOffer(std::size_t index) {
    _data.OffersWasClaimed.at(index) = true;
    return _saveLoadService->Save();
}

}
