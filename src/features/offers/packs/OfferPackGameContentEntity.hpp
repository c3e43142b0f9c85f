#pragma once

#include "features/offers/OfferGameContentEntity.hpp"
#include "features/offers/packs/OfferPackService.hpp"

namespace Features::Offers {

// Sells one bundle, as often as its row allows.
class OfferPackGameContentEntity final
    : public OfferGameContentEntity<OfferPackDefinitionContainer, OfferPackService,
                                    OfferPackSaveLoadService> {
public:
    explicit OfferPackGameContentEntity(GlobalEvents::EventCalendarData run);

private:
    void InstallContainer(engine::Scope& container) override;
};

// Makes the packs and their window known.
void AddOfferPacks();

}
