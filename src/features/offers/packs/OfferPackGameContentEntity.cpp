#include "features/offers/packs/OfferPackGameContentEntity.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/offers/packs/OfferPackPanelPresenter.hpp"
#include "features/offers/packs/OfferStarterPackGameContentEntity.hpp"
#include "features/offers/packs/OfferStarterPackObserver.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Offers {

using Global::PanelName;
using GlobalEvents::ContentType;
using GlobalEvents::GameContentKinds;

OfferPackGameContentEntity::OfferPackGameContentEntity(GlobalEvents::EventCalendarData run)
    : OfferGameContentEntity(std::move(run), {.Panel = PanelName::OfferPackPanel,
                                              .PanelTemplate = "templates/offers/OfferPackPanel",
                                              .Button = "offers/OfferPackButton",
                                              .Bundles = "OfferPacks.Bundles",
                                              .Source = "Offer_Pack",
                                              .RewardView = "Offer_pack"}) {}

void OfferPackGameContentEntity::InstallContainer(engine::Scope& container) {
    OfferGameContentEntity::InstallContainer(container);
    container.Bind<OfferPackSaveLoadService>();
    container.Bind<OfferPackService, IOfferPackService>();
}

namespace {

// The pack of the calendar, or the starter pack.
Rewards::SharedReward RewardOfProduct(engine::Scope& project, const std::string& productId) {
    for (const auto& [products, bundles] :
         {std::pair{OfferPackProductsContainer::Packs, "OfferPacks.Bundles"},
          {OfferPackProductsContainer::StarterPacks, "OfferStarterPack.Bundles"}})
        if (const auto* row = Balance::TableOf<OfferPackProductsContainer>(
                                  project.Get<Balance::IGlobalBalanceService>(), products)
                                  .GetByProductId(productId))
            return OfferSales::BundleOf(project, bundles, {row->BundleRewardId});
    return nullptr;
}

engine::Task<> RecordProduct(engine::Scope& project, const std::string& productId,
                             const std::string& purchaseId) {
    const auto& starterPacks = Balance::TableOf<OfferPackProductsContainer>(
        project.Get<Balance::IGlobalBalanceService>(), OfferPackProductsContainer::StarterPacks);
    if (!starterPacks.GetByProductId(productId))
        return RecordInRun<OfferPackGameContentEntity>(project, productId, purchaseId);
    const engine::Task<> counted = project.Get<OfferStarterPackObserver>().ConfirmBuy();
    project.Get<GlobalEvents::IGlobalEventsGameContentService>()
        .Deactivate<OfferStarterPackGameContentEntity>(); // nothing is left to buy
    return counted;
}

}

void AddOfferPacks() {
    Shop::ProductSellers::Add(Shop::ProductPlacement::Offer_Pack, &RewardOfProduct, &RecordProduct);
    GameContentKinds::Add<OfferPackGameContentEntity>(ContentType::OfferPack);
    GameContentKinds::Add<OfferStarterPackGameContentEntity>(ContentType::OfferStarterPack);
    engine::ComponentTypes::Add<OfferPackAnimationMonoComponent>();
    Ui::PanelPresenterTypes::Add<OfferPackPanelPresenter>(PanelName::OfferPackPanel);
    Ui::PanelPresenterTypes::Add<OfferPackPanelPresenter>(PanelName::OfferStarterPackPanel);
}

}
