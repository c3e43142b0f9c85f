#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/packs/OfferStarterPackWarmupEntity.hpp"

namespace Features::Offers {

// An hour in which the starter pack is on.
class OfferStarterPackGameContentEntity final
    : public GlobalEvents::GameContentEntityOf<OfferStarterPackWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;
    // When the player comes to the table.
    void ShowAtTable();
    Global::PanelName PanelName() const { return _panelName; }

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;

    Global::PanelName _panelName{};
};

}
