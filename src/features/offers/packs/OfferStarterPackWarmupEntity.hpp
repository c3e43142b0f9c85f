#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/globalevents/WarmupEntity.hpp"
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

}
