#include "features/offers/choices/OfferChoiceGameContentEntities.hpp"

#include "features/globalevents/GameContentKinds.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/offers/choices/OfferOnePlusTwoPanelPresenter.hpp"
#include "features/offers/choices/OfferPickOnePanelPresenter.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

#include <ranges>

namespace Features::Offers {

using Global::PanelName;
using GlobalEvents::ContentType;
using GlobalEvents::GameContentKinds;

OfferPickOneGameContentEntity::OfferPickOneGameContentEntity(GlobalEvents::EventCalendarData run)
    : OfferGameContentEntity(std::move(run), {.Panel = PanelName::OfferPickOnePanel,
                                              .PanelTemplate = "templates/offers/OfferPickOnePanel",
                                              .Button = "offers/OfferPickOneButton",
                                              .Bundles = "OfferPickOne.Reward",
                                              .Source = "Offer_PickOne",
                                              .RewardView = "Offer_PickOne"}) {}

void OfferPickOneGameContentEntity::InstallContainer(engine::Scope& container) {
    OfferGameContentEntity::InstallContainer(container);
    container.Bind<OfferPickOneSaveLoadService>();
    container.Bind<OfferPickOneService>();
}

OfferOnePlusTwoGameContentEntity::OfferOnePlusTwoGameContentEntity(GlobalEvents::EventCalendarData run)
    : OfferGameContentEntity(std::move(run), {.Panel = PanelName::OfferOnePlusTwo,
                                              .PanelTemplate = "templates/offers/OfferOnePlusTwoPanel",
                                              .Button = "offers/OfferOnePlusTwoButton",
                                              .Bundles = "Offer1+2.Reward",
                                              .Source = "Offer_OnePlus_Two",
                                              .RewardView = "Offer_OnePlusTwo"}) {}

void OfferOnePlusTwoGameContentEntity::InstallContainer(engine::Scope& container) {
    OfferGameContentEntity::InstallContainer(container);
    container.Bind<OfferOnePlusTwoSaveLoadService>();
    container.Bind<OfferOnePlusTwoService>();
}

namespace {

// As they were when the player was asked to pay, or else by the offer's row.
Rewards::RewardsList OnePlusTwoGifts(engine::Scope& scope, const std::string& productId,
                                     const OfferOnePlusTwoDefinitionData* offer) {
    const auto* promise = scope.Get<Shop::PromisedGoods>().Find(productId);
    if (promise && !promise->Gifts.empty())
        return promise->Gifts;
    Rewards::RewardsList gifts;
    if (offer)
        for (const std::string& bundle : offer->Bundles() | std::views::drop(1))
            gifts.push_back(OfferSales::BundleOf(scope, "Offer1+2.Reward", {bundle}));
    return gifts;
}

}

engine::Task<> OfferOnePlusTwoGameContentEntity::PayRest() {
    auto& service = Container().Get<OfferOnePlusTwoService>();
    if (!service.IsOfferWasBought())
        co_return;
    std::size_t index = 0;
    for (const auto& gift : OnePlusTwoGifts(Container(), service.ProductId(), &service.Definition()))
        if (!service.IsOfferWasClaimed(++index)) {
            _giveoutRewardsService->AddReward(gift, service.ReasonOf(index));
            co_await service.ClaimOffer(index);
        }
}

namespace {

Rewards::SharedReward PickedReward(engine::Scope& project, const std::string& productId) {
    const auto* offer =
        Balance::TableOf<OfferPickOneDefinitionContainer>(project.Get<Balance::IGlobalBalanceService>())
            .GetByProductId(productId);
    if (!offer)
        return nullptr;
    const auto products = offer->Products(), bundles = offer->Bundles();
    const auto picked = std::size_t(std::ranges::find(products, productId) - products.begin());
    return OfferSales::BundleOf(project, "OfferPickOne.Reward",
                                picked < bundles.size() ? std::vector{bundles[picked]} : bundles);
}

const OfferOnePlusTwoDefinitionData* OnePlusTwo(engine::Scope& project, const std::string& productId) {
    return Balance::TableOf<OfferOnePlusTwoDefinitionContainer>(project.Get<Balance::IGlobalBalanceService>())
        .GetByProductId(productId);
}

Rewards::SharedReward OnePlusTwoReward(engine::Scope& project, const std::string& productId) {
    const auto* offer = OnePlusTwo(project, productId);
    return offer ? OfferSales::BundleOf(project, "Offer1+2.Reward", {offer->BundleRewardId_0}) : nullptr;
}

// The two gifts come with the paid bundle, unless the purchase was counted: then they wait in the offer. Once
// that is over its end may have given them, under the same names.
engine::Task<> RecordOnePlusTwo(engine::Scope& project, const std::string& productId,
                                const std::string& purchaseId) {
    const auto run = project.Get<GlobalEvents::IGlobalEventsGameContentService>()
                         .GetEntity<OfferOnePlusTwoGameContentEntity>();
    if (run && run->Container().Get<OfferOnePlusTwoService>().IsCounted(purchaseId))
        return {};
    OfferSales::GiveGifts(project.Get<Rewards::IGiveoutRewardsService>(), purchaseId,
                          OnePlusTwoGifts(project, productId, OnePlusTwo(project, productId)));
    return run && run->HasSold(productId) ? run->ConfirmRestored(productId, purchaseId) : engine::Task<>();
}

}

void AddOfferChoices() {
    Shop::ProductSellers::Add(Shop::ProductPlacement::Offer_PickOne, &PickedReward,
                              &RecordInRun<OfferPickOneGameContentEntity>);
    Shop::ProductSellers::Add(Shop::ProductPlacement::Offer_OnePlusTwo, &OnePlusTwoReward, &RecordOnePlusTwo);
    GameContentKinds::Add<OfferPickOneGameContentEntity>(ContentType::OfferPickOne);
    GameContentKinds::Add<OfferOnePlusTwoGameContentEntity>(ContentType::OfferOnePlusTwo);
    Ui::PanelPresenterTypes::Add<OfferPickOnePanelPresenter>(PanelName::OfferPickOnePanel);
    Ui::PanelPresenterTypes::Add<OfferOnePlusTwoPanelPresenter>(PanelName::OfferOnePlusTwo);
}

}
