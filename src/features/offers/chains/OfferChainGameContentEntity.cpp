#include "features/offers/chains/OfferChainGameContentEntity.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/offers/chains/OfferChainPanelPresenter.hpp"
#include "features/shop/purchases/ProductSellers.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Offers {

using Global::PanelName;
using GlobalEvents::ContentType;
using GlobalEvents::GameContentKinds;

OfferSnakeGameContentEntity::OfferSnakeGameContentEntity(GlobalEvents::EventCalendarData run)
    : OfferChainGameContentEntity(
          std::move(run),
          {.Panel = PanelName::OfferSnakePanel,
           .PanelTemplate = "templates/offers/OfferSnakePanel",
           .Button = "offers/OfferSnakeButton",
           .Bundles = "OfferSnake.Reward",
           .Source = "Offer_Snake",
           .RewardView = "Offer_Snake"},
          {.SaveKey = "Offer_Snake", .StepsTable = OfferStepsContainer::Snake, .MaxCountItems = 6}) {}

OfferPillarGameContentEntity::OfferPillarGameContentEntity(GlobalEvents::EventCalendarData run)
    : OfferChainGameContentEntity(
          std::move(run),
          {.Panel = PanelName::OfferPillarPanel,
           .PanelTemplate = "templates/offers/OfferPillarPanel",
           .Button = "offers/OfferPillarButton",
           .Bundles = "OfferPillar.Reward",
           .Source = "Offer_Pillar",
           .RewardView = "Offer_Pillar"},
          {.SaveKey = "Offer_Pillar", .StepsTable = OfferStepsContainer::Pillar, .MaxCountItems = 3}) {}

namespace {

template <class Run>
void AddSeller(Shop::ProductPlacement placement, const char* steps, const char* bundles) {
    const auto rewardOf = [=](engine::Scope& project, const std::string& productId) {
        const auto* step =
            Balance::TableOf<OfferStepsContainer>(project.Get<Balance::IGlobalBalanceService>(), steps)
                .GetByProductId(productId);
        return step ? OfferSales::BundleOf(project, bundles, {step->BundleRewardId}) : nullptr;
    };
    Shop::ProductSellers::Add(placement, rewardOf, &RecordInRun<Run>);
}

}

void AddOfferChains() {
    AddSeller<OfferSnakeGameContentEntity>(Shop::ProductPlacement::Offer_Snake, OfferStepsContainer::Snake,
                                           "OfferSnake.Reward");
    AddSeller<OfferPillarGameContentEntity>(Shop::ProductPlacement::Offer_Pillar, OfferStepsContainer::Pillar,
                                            "OfferPillar.Reward");
    GameContentKinds::Add<OfferSnakeGameContentEntity>(ContentType::OfferSnake);
    GameContentKinds::Add<OfferPillarGameContentEntity>(ContentType::OfferPillar);
    engine::ComponentTypes::Add<OfferStepView>();
    Ui::PanelPresenterTypes::Add<OfferChainPanelPresenter>(PanelName::OfferSnakePanel);
    Ui::PanelPresenterTypes::Add<OfferChainPanelPresenter>(PanelName::OfferPillarPanel);
}

}
