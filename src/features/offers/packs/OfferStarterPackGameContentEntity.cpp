#include "features/offers/packs/OfferStarterPackGameContentEntity.hpp"

#include "features/offers/OfferPanelScenario.hpp"
#include "features/offers/OfferSales.hpp"
#include "features/offers/packs/IOfferPackService.hpp"
#include "features/offers/packs/OfferStarterPackObserver.hpp"

#include <stdexcept>

namespace Features::Offers {

using namespace engine;
using Global::PanelName;

namespace {

class OfferStarterPackService final : public Object, public IOfferPackService {
public:
    const OfferPackProductsData& Product() const override {
        const std::string& id = _run->ContentData().GameContentID;
        const auto& products = Balance::TableOf<OfferPackProductsContainer>(
            *_globalBalanceService, OfferPackProductsContainer::StarterPacks);
        if (const auto* product = products.Get(id))
            return *product;
        throw std::out_of_range("OfferStarterPack.Products has no row for " + id);
    }
    int GetPurchaseCount() const override { return _observer->IsClaimed() ? 1 : 0; }
    int GetAvailableMaxCount() const override { return 1; }
    Task<> ConfirmBuy(const std::string&) override { return _observer->ConfirmBuy(); }

private:
    Inject<GlobalEvents::GameContentEntity> _run;
    Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    Inject<OfferStarterPackObserver> _observer;
};

}

void OfferStarterPackGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<OfferSales>(OfferNames{.Panel = PanelName::OfferStarterPackPanel,
                                          .PanelTemplate = "templates/offers/OfferStarterPackPanel",
                                          .Bundles = "OfferStarterPack.Bundles",
                                          .Source = "Offer_StarterPack",
                                          .RewardView = "Offer_StarterPack"});
    container.Bind<OfferStarterPackService, IOfferPackService>();
}

Task<> OfferStarterPackGameContentEntity::ProcessInitializationLogic() {
    co_await AddPanel(PanelName::OfferStarterPackPanel, "templates/offers/OfferStarterPackPanel");
    AddButton(PanelName::OfferStarterPackPanel, TemplateHandle("offers/OfferStarterPackButton"),
              BlackJack::ButtonLocation::LeftDynamicPanel);
}

void OfferStarterPackGameContentEntity::ShowAtTable() {
    AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                Container().Create<OfferPanelScenario>(PanelName::OfferStarterPackPanel));
}

Task<> OfferStarterPackGameContentEntity::ProcessDeactivationLogic() {
    return Container().Get<Shop::ISaleService>().WaitForSale();
}

}
