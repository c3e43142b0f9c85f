#pragma once

#include "features/offers/OfferGameContentEntity.hpp"
#include "features/offers/choices/OfferOnePlusTwoService.hpp"
#include "features/offers/choices/OfferPickOneService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::Offers {

class OfferPickOneGameContentEntity final
    : public OfferGameContentEntity<OfferPickOneDefinitionContainer, OfferPickOneService,
                                    OfferPickOneSaveLoadService> {
public:
    explicit OfferPickOneGameContentEntity(GlobalEvents::EventCalendarData run);

private:
    void InstallContainer(engine::Scope& container) override;
};

class OfferOnePlusTwoGameContentEntity final
    : public OfferGameContentEntity<OfferOnePlusTwoDefinitionContainer, OfferOnePlusTwoService,
                                    OfferOnePlusTwoSaveLoadService> {
public:
    explicit OfferOnePlusTwoGameContentEntity(GlobalEvents::EventCalendarData run);

private:
    void InstallContainer(engine::Scope& container) override;
    // The free gifts belong to the one that was paid for.
    engine::Task<> PayRest() override;

    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

// Makes both kinds and their windows known.
void AddOfferChoices();

}
