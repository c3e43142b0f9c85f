#include "features/offers/chains/OfferChainGameContentEntity.hpp"

#include "engine/templates/ComponentTypes.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/offers/chains/OfferChainPanelPresenter.hpp"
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

void AddOfferChains() {
    GameContentKinds::Add<OfferSnakeGameContentEntity>(ContentType::OfferSnake);
    GameContentKinds::Add<OfferPillarGameContentEntity>(ContentType::OfferPillar);
    engine::ComponentTypes::Add<OfferStepView>();
    Ui::PanelPresenterTypes::Add<OfferChainPanelPresenter>(PanelName::OfferSnakePanel);
    Ui::PanelPresenterTypes::Add<OfferChainPanelPresenter>(PanelName::OfferPillarPanel);
}

}
