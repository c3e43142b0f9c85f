#pragma once

#include "features/offers/OfferGameContentEntity.hpp"
#include "features/offers/choices/OfferOnePlusTwoService.hpp"
#include "features/offers/choices/OfferPickOneService.hpp"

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
};

// Makes both kinds and their windows known.
void AddOfferChoices();

}
