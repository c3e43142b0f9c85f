#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/globalevents/IOwingRun.hpp"
#include "features/offers/OfferPanelScenario.hpp"
#include "features/offers/OfferSales.hpp"

namespace Features::Offers {

// One run of an offer that the calendar starts: its progress, its button on the table and its panel. What a
// kind adds is its service, which knows what was taken:
//     void Initialize(const std::string& runId);
//     bool IsClaimed() const;
template <class Definitions, class Service, class SaveService>
class OfferGameContentEntity
    : public GlobalEvents::GameContentEntityOf<GlobalEvents::WarmupEntityOf<Definitions>>,
      public GlobalEvents::IOwingRun {
public:
    OfferGameContentEntity(GlobalEvents::EventCalendarData run, OfferNames names)
        : GlobalEvents::GameContentEntityOf<GlobalEvents::WarmupEntityOf<Definitions>>(std::move(run)),
          _names(names) {}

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
        co_await this->AddPanel(_names.Panel, _names.PanelTemplate);
        this->AddButton(_names.Panel, engine::TemplateHandle(_names.Button),
                        BlackJack::ButtonLocation::LeftDynamicPanel);
        this->AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                          this->Container().template Create<OfferPanelScenario>(_names.Panel));
    }

    // A purchase that still runs wants to be counted.
    engine::Task<> ProcessDeactivationLogic() override {
        return this->Container().template Get<Shop::ISaleService>().WaitForSale();
    }

private:
    const OfferNames _names;
};

}
