#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/plinko/rules/PlinkoTables.hpp"

namespace Features::Plinko {

class PlinkoWarmupEntity final : public GlobalEvents::WarmupEntityOf<PlinkoDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const PlinkoTables& Tables() const { return _tables; }

private:
    PlinkoTables _tables;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
