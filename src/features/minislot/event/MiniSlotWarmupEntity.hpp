#pragma once

#include "features/globalevents/GameContentEntity.hpp"
#include "features/minislot/rules/MiniSlotTables.hpp"

namespace Features::MiniSlot {

class MiniSlotWarmupEntity final : public GlobalEvents::WarmupEntityOf<MiniSlotDefinitionContainer> {
public:
    using WarmupEntityOf::WarmupEntityOf;

    engine::Task<bool> WarmupGoogleSheets(engine::CancellationToken token) override;
    engine::Task<bool> WarmupUI(engine::CancellationToken token) override;
    const MiniSlotTables& Tables() const { return _tables; }

private:
    MiniSlotTables _tables;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
};

}
