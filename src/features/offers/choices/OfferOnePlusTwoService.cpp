#include "features/offers/choices/OfferOnePlusTwoService.hpp"

#include <algorithm>

namespace Features::Offers {

void OfferOnePlusTwoService::Initialize(const std::string& runId) {
    if (_data.ID != runId)
        _data = {runId, false, Definition().ProductId, {}};
}

const OfferOnePlusTwoDefinitionData& OfferOnePlusTwoService::Definition() const {
    return static_cast<const OfferOnePlusTwoDefinitionData&>(_run->LocalWarmupEntity().DefinitionData());
}

bool OfferOnePlusTwoService::IsClaimed() const {
    return std::ranges::all_of(_data.OffersWasClaimed, std::identity());
}

engine::Task<> OfferOnePlusTwoService::ConfirmBuy() {
    _data.IsProductWasBought = true;
    return ClaimOffer(0);
}

engine::Task<> OfferOnePlusTwoService::ConfirmRestored(const std::string& productId) {
    if (_data.IsProductWasBought || Definition().ProductId != productId)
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
