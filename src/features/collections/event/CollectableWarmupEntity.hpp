#pragma once

#include "features/collections/event/CollectableDefinitionContainer.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Collections {

class CollectableWarmupEntity final : public GlobalEvents::WarmupEntityOf<CollectableDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    // Whether all tables of the album are there.
    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
