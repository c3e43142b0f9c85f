#include "features/offers/packs/OfferPackService.hpp"

#include <stdexcept>

namespace Features::Offers {

void OfferPackService::Initialize(const std::string& runId) {
    if (_data.ID != runId)
        _data = {runId, Product().ProductId, 0, _data.LastPurchase};
}

const OfferPackProductsData& OfferPackService::Product() const {
    const std::string& id = _run->ContentData().GameContentID;
    const auto& products = Balance::TableOf<OfferPackProductsContainer>(*_globalBalanceService,
                                                                        OfferPackProductsContainer::Packs);
    if (const auto* product = products.Get(id))
        return *product;
    throw std::out_of_range("OfferPacks.Products has no row for " + id);
}

engine::Task<> OfferPackService::ConfirmBuy(const std::string& purchaseId) {
    if (!_data.LastPurchase.Remember(purchaseId))
        return {};
    ++_data.PurchaseNumber;
    return _saveLoadService->Save();
}

}
