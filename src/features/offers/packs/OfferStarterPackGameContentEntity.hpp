#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/offers/tables/OfferTables.hpp"

namespace Features::Offers {

// The observer decides when the pack is on, so no kingdom keeps it back.
class OfferStarterPackWarmupEntity final : public GlobalEvents::WarmupEntity {
public:
    using WarmupEntity::WarmupEntity;
    engine::Task<bool> LoadDefinition(engine::CancellationToken) override {
        co_return Balance::TableOf<OfferStarterPackDefinitionContainer>(*_globalBalanceService)
            .Get(ContentData.GameContentID);
    }
    const GlobalEvents::DefinitionData& DefinitionData() const override { return _definition; }

private:
    const GlobalEvents::DefinitionData _definition;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
};

// An hour in which the starter pack is on.
class OfferStarterPackGameContentEntity final
    : public GlobalEvents::GameContentEntityOf<OfferStarterPackWarmupEntity> {
public:
    using GameContentEntityOf::GameContentEntityOf;
    // When the player comes to the table.
    void ShowAtTable();

private:
    void InstallContainer(engine::Scope& container) override;
    engine::Task<> ProcessInitializationLogic() override;
    engine::Task<> ProcessDeactivationLogic() override;
};

}
