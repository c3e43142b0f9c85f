#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/offers/OfferPanelScenario.hpp"
#include "features/offers/OfferSales.hpp"
#include "features/shop/purchases/PromisedGoods.hpp"

namespace Features::Offers {

// One run of an offer that the calendar starts: its progress, its button on the table and its panel. What a
// kind adds is its service, which knows what was taken:
//     void Initialize(const std::string& runId);
//     bool IsClaimed() const;
//     std::vector<std::string> Bundles() const;
//     Task<> ConfirmRestored(const std::string& productId, const std::string& purchaseId);
template <class Definitions, class Service, class SaveService>
class OfferGameContentEntity
    : public GlobalEvents::GameContentEntityOf<GlobalEvents::WarmupEntityOf<Definitions>>,
      public GlobalEvents::IOwingRun {
public:
    OfferGameContentEntity(GlobalEvents::EventCalendarData run, OfferNames names)
        : GlobalEvents::GameContentEntityOf<GlobalEvents::WarmupEntityOf<Definitions>>(std::move(run)),
          _names(names) {}

    // Not when an earlier run had asked the player to pay.
    bool HasSold(const std::string& productId) const {
        const auto& promised = this->Container().template Get<Shop::PromisedGoods>();
        return !promised.WasAskedBefore(this->ContentData().StartDate, productId);
    }
    // Counts what it has sold just before the game closed. The player has been given that.
    engine::Task<> ConfirmRestored(std::string productId, std::string purchaseId) {
        auto& service = this->Container().template Get<Service>();
        co_await service.ConfirmRestored(productId, purchaseId).Under(this->ContentAliveToken());
        if (service.IsClaimed())
            co_await this->Deactivate();
    }

protected:
    void InstallContainer(engine::Scope& container) override { container.Bind<OfferSales>(_names); }

    engine::Task<> LoadRecord() override {
        co_await this->template AddSave<SaveService, Service>();
        this->Container().template Get<Service>().Initialize(GenerateId(this->ContentData()));
    }
    engine::Task<> PayRest() override { return {}; }

    engine::Task<> ProcessInitializationLogic() override {
        const auto& service = this->Container().template Get<Service>();
        if (service.IsClaimed()) {
            this->Deactivate(); // the player has all of it
            co_return;
        }
        for (const std::string& bundle : service.Bundles()) // one whose goods are missing ends here
            this->Container().template Get<OfferSales>().RewardOf(bundle);
        const OfferLook look = _names.LookFor(this->ContentData().Context);
        co_await this->AddPanel(look.Panel);
        this->AddButton(look.Panel.PanelName, look.Button, BlackJack::ButtonLocation::LeftDynamicPanel);
        this->AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                          this->Container().template Create<OfferPanelScenario>(look.Panel.PanelName));
    }

    // A purchase that still runs wants to be counted.
    engine::Task<> ProcessDeactivationLogic() override {
        return this->Container().template Get<Shop::ISaleService>().WaitForSale();
    }

private:
    const OfferNames _names;
};

// The run that sold it may be over: then its gifts come at once.
template <class Run>
engine::Task<> RecordInRun(engine::Scope& project, const std::string& productId,
                           const std::string& purchaseId) {
    const auto run = project.Get<GlobalEvents::IGlobalEventsGameContentService>().template GetEntity<Run>();
    if (run && run->HasSold(productId))
        return run->ConfirmRestored(productId, purchaseId);
    if (const auto* promise = project.Get<Shop::PromisedGoods>().Find(productId))
        OfferSales::GiveGifts(project.Get<Rewards::IGiveoutRewardsService>(), purchaseId, promise->Gifts);
    return {};
}

}
