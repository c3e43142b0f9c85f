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

constexpr OfferNames names{.Panel = PanelName::OfferStarterPackPanel,
                           .PanelTemplate = "templates/offers/OfferStarterPackPanel",
                           .Button = "offers/OfferStarterPackButton",
                           .Bundles = "OfferStarterPack.Bundles",
                           .Source = "Offer_StarterPack",
                           .RewardView = "Offer_StarterPack"};

}

void OfferStarterPackGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<OfferSales>(names);
    container.Bind<OfferStarterPackService, IOfferPackService>();
}

Task<> OfferStarterPackGameContentEntity::ProcessInitializationLogic() {
    const OfferLook look = names.LookFor(ContentData().Context);
    _panelName = look.Panel.PanelName;
    co_await AddPanel(look.Panel);
    AddButton(_panelName, look.Button, BlackJack::ButtonLocation::LeftDynamicPanel);
}

void OfferStarterPackGameContentEntity::ShowAtTable() {
    AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                Container().Create<OfferPanelScenario>(_panelName));
}

Task<> OfferStarterPackGameContentEntity::ProcessDeactivationLogic() {
    return Container().Get<Shop::ISaleService>().WaitForSale();
}

}
