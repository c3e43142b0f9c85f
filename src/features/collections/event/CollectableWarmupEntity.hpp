#pragma once

#include "features/collections/event/CollectableDefinitionContainer.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Collections {

class CollectableWarmupEntity final : public GlobalEvents::WarmupEntityOf<CollectableDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;

private:
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
