#include "features/offers/choices/OfferChoiceGameContentEntities.hpp"

#include "features/globalevents/GameContentKinds.hpp"
#include "features/offers/choices/OfferOnePlusTwoPanelPresenter.hpp"
#include "features/offers/choices/OfferPickOnePanelPresenter.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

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

engine::Task<> OfferOnePlusTwoGameContentEntity::PayRest() {
    auto& service = Container().Get<OfferOnePlusTwoService>();
    const auto& sales = Container().Get<OfferSales>();
    const auto bundles = service.Definition().Bundles();
    for (std::size_t index = 0; service.IsOfferWasBought() && index < bundles.size(); ++index)
        if (!service.IsOfferWasClaimed(index)) {
            const std::string slot = std::to_string(index);
            _giveoutRewardsService->AddReward(sales.RewardOf(bundles[index]), sales.ReasonOf(slot, slot));
            co_await service.ClaimOffer(index);
        }
}

void AddOfferChoices() {
    GameContentKinds::Add<OfferPickOneGameContentEntity>(ContentType::OfferPickOne);
    GameContentKinds::Add<OfferOnePlusTwoGameContentEntity>(ContentType::OfferOnePlusTwo);
    Ui::PanelPresenterTypes::Add<OfferPickOnePanelPresenter>(PanelName::OfferPickOnePanel);
    Ui::PanelPresenterTypes::Add<OfferOnePlusTwoPanelPresenter>(PanelName::OfferOnePlusTwo);
}

}
